export { BannerGrid as bannerGrid } from './BannerGrid';
export {
  BannerList as bannerList,
  BannerList as interstitialAdBanner,
  BannerList as interstitialAdFullScreen,
} from './BannerList';
export { BannerPresets as bannerPresets } from './BannerPresets';
export { BannerScroll as bannerScroll } from './BannerScroll';
