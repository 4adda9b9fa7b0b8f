import { Page } from '../../../toolkit/navigation/Page';
import type { ThemeViewProps } from '../../kit/ThemePanel';

export const IllustrationsDemoPage = (_: ThemeViewProps) => <Page title="Undraw" />;
