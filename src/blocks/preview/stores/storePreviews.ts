export { StoreList as storeList } from './StoreList';
export { StoreListTile as storeListTile } from './StoreListTile';
export { StoreScroll as storeScroll } from './StoreScroll';
