import { Page } from '../../../toolkit/navigation/Page';
import type { ThemeViewProps } from '../../kit/ThemePanel';

export const Material3DemoPage = (_: ThemeViewProps) => <Page title="Material 3" />;
