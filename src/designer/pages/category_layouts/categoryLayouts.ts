import type { ComponentType } from 'react';
import { CategoryCoverGridLayout } from './CategoryCoverGridLayout';

export interface CategoryLayout {
  /** What the shop's settings store. */
  name: string;
  label: string;
  Page: ComponentType;
}

/** The looks that the category page of the shop's app can have. */
export const categoryLayouts: readonly CategoryLayout[] = [
  { name: 'layout7', label: 'Layout 07', Page: CategoryCoverGridLayout },
];

/** The app shows this one for every name that it doesn't know. */
const fallback = categoryLayouts.find(({ name }) => name === 'layout7')!;

export const categoryLayoutFor = (stored: string): CategoryLayout =>
  categoryLayouts.find(({ name }) => name === stored) ?? fallback;
