import { Page } from '../../toolkit/navigation/Page';

export function AppThemePage() {
  return <Page title="Theme" />;
}
