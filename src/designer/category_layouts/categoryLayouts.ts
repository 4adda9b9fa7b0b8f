import type { ComponentType } from 'react';
import { CategoryCaptionGridLayout } from './CategoryCaptionGridLayout';
import { CategoryCardListLayout } from './CategoryCardListLayout';
import { CategoryCoverGridLayout } from './CategoryCoverGridLayout';
import { CategoryCoverListLayout } from './CategoryCoverListLayout';
import { CategoryDrillDownLayout } from './CategoryDrillDownLayout';
import { CategoryExpandableCardsLayout } from './CategoryExpandableCardsLayout';
import { CategoryFoldingCardsLayout } from './CategoryFoldingCardsLayout';
import { CategoryGridLayout } from './CategoryGridLayout';
import { CategoryGridWithHeaderLayout } from './CategoryGridWithHeaderLayout';
import { CategoryPictureSidebarLayout, CategorySidebarLayout } from './CategorySidebarLayout';
import { CategoryTileListLayout } from './CategoryTileListLayout';
import { CategoryTreeLayout } from './CategoryTreeLayout';

export interface CategoryLayout {
  /** The name under which the shop's settings store the layout. */
  name: string;
  label: string;
  Page: ComponentType;
}

export const categoryLayouts: readonly CategoryLayout[] = [
  { name: 'layout1', label: 'Layout 01', Page: CategorySidebarLayout },
  { name: 'layout2', label: 'Layout 02', Page: CategoryCardListLayout },
  { name: 'layout3', label: 'Layout 03', Page: CategoryTileListLayout },
  { name: 'layout4', label: 'Layout 04', Page: CategoryTreeLayout },
  { name: 'layout5', label: 'Layout 05', Page: CategoryPictureSidebarLayout },
  { name: 'layout6', label: 'Layout 06', Page: CategoryCoverListLayout },
  { name: 'layout7', label: 'Layout 07', Page: CategoryCoverGridLayout },
  { name: 'layout8', label: 'Layout 08', Page: CategoryCaptionGridLayout },
  { name: 'layout9', label: 'Layout 09', Page: CategoryExpandableCardsLayout },
  { name: 'layout10', label: 'Layout 10', Page: CategoryFoldingCardsLayout },
  { name: 'layout11', label: 'Layout 11', Page: CategoryGridLayout },
  { name: 'layout12', label: 'Layout 12', Page: CategoryGridWithHeaderLayout },
  { name: 'layout13', label: 'Layout 13', Page: CategoryDrillDownLayout },
];

/** The shop's app shows this layout for every name that it doesn't know. */
const fallback = categoryLayouts.find(({ name }) => name === 'layout7')!;

export const categoryLayoutFor = (stored: string): CategoryLayout =>
  categoryLayouts.find(({ name }) => name === stored) ?? fallback;
