import type { CSSProperties } from 'react';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';

export interface CategoryNameProps {
  category: Category;
  lines: number;
  /** The longest name in the row. Every name takes as much room as this one, so that the pictures are equally high. */
  longest?: string;
  style?: CSSProperties;
}

export const CategoryName = ({ category, ...text }: CategoryNameProps) => (
  <ClampedText {...text}>{htmlToPlainText(category.name)}</ClampedText>
);
