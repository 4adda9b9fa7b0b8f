import { Page } from '../../../toolkit/navigation/Page';
import type { ThemeViewProps } from '../../kit/ThemePanel';

export const ThemedComponentsPage = (_: ThemeViewProps) => <Page title="Themed Components" />;
