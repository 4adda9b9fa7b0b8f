import { Page } from '../../../toolkit/navigation/Page';

export const LoginDemoPage = () => <Page title="Sign In" />;
