import type { ComponentType } from 'react';
import { CategoryPagePreview } from '../category_layouts/CategoryPagePreview';
import { CartPagePreview } from './CartPagePreview';

/** Pages of the shop's app with a bar of their own, by the links of the tabs that lead there. */
export const tabPages: ReadonlyMap<string, ComponentType> = new Map([
  ['category', CategoryPagePreview],
  ['cart', CartPagePreview],
]);
