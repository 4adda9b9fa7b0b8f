import { pictures } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { blankChildren } from './newContent';

export const adKinds = kindsOf(
  {
    group: 'Google AdMob Layout',
    platforms: ['woocommerce', 'opencart', 'wordPressBlog'],
    initialValues: () => ({ children: blankChildren(1) }),
    children: pictures,
  },
  {
    interstitialAdBanner: {},
    interstitialAdFullScreen: {},
  },
);
