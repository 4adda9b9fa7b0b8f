export { ButtonGrid as buttonGrid } from './ButtonGrid';
export { ButtonList as buttonList } from './ButtonList';
