export { BannerSlider as bannerSlider } from '../banners/BannerSlider';
export { ProductSlider as productSlider } from '../products/ProductSlider';
export { StoreSlider as storeSlider } from '../stores/StoreSlider';
