import type { ComponentType } from 'react';
import { CategoryPagePreview } from '../category_layouts/CategoryPagePreview';
import { CartPagePreview } from './CartPagePreview';

/** Pages of the shop's app with an app bar of their own, by the `link` of the tab that opens them. */
export const tabPages: ReadonlyMap<string, ComponentType> = new Map([
  ['category', CategoryPagePreview],
  ['cart', CartPagePreview],
]);
