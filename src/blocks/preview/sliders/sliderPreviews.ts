export { BannerSlider as bannerSlider } from '../banners/BannerSlider';
