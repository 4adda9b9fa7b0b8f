import { Page } from '../../toolkit/navigation/Page';

export function Dashboard() {
  return <Page title="Settings" />;
}
