import type { CSSProperties } from 'react';
import type { Category } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';

export interface CategoryNameProps {
  category: Category;
  lines: number;
  /** Of all that stand side by side. */
  longest?: string;
  style?: CSSProperties;
}

export const CategoryName = ({ category, ...text }: CategoryNameProps) => (
  <ClampedText {...text}>{htmlToPlainText(category.name)}</ClampedText>
);
