import { Page } from '../../../toolkit/navigation/Page';

export const ShopDemoPage = () => <Page title="Shop" />;
