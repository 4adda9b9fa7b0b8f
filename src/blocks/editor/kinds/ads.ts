import { pictures } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { blankChildren } from './newContent';

export const adKinds = kindsOf(
  {
    group: 'Google AdMob Layout',
    platforms: ['woocommerce', 'opencart', 'wordPressBlog'],
    fresh: () => ({ children: blankChildren(1) }),
    children: pictures,
  },
  {
    interstitialAdBanner: { label: 'Interstitial Banner Ad' },
    interstitialAdFullScreen: { label: 'Interstitial Full Screen Ad' },
  },
);
