export { SystemNavigationBarShowcase as default } from '../../samples/bars/SystemNavigationBarShowcase';
