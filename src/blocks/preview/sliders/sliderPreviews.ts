export { BannerSlider as bannerSlider } from '../banners/BannerSlider';
export { CategorySlider as brandSlider, CategorySlider as categorySlider } from '../categories/CategorySlider';
export { PostSlider as postSlider } from '../posts/PostSlider';
export { ProductSlider as productSlider } from '../products/ProductSlider';
export { StoreSlider as storeSlider } from '../stores/StoreSlider';
