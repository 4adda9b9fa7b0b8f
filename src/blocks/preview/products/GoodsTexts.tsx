import type { ReactNode } from 'react';
import type { Product } from '../../../model/product';
import type { Store } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { longestName, longestOf } from '../frame/longestOf';
import { RatingRow } from './RatingRow';

interface TextsLook {
  nameLines: number;
  descriptionLines: number;
  /** A missing description keeps its line, so that neighbours are alike. */
  isEven?: boolean;
  /** The name stands out. */
  isTitled?: boolean;
}

/** What is seen of the texts of products and stores where they are shown. */
const looks = {
  productInGrid: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInSidewaysGrid: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInList: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInStrip: { nameLines: 2, descriptionLines: 2, isTitled: true },
  productInSlider: { nameLines: 2, descriptionLines: 2, isEven: true, isTitled: true },
  storeInList: { nameLines: 1, descriptionLines: Infinity, isTitled: true },
  storeInTile: { nameLines: Infinity, descriptionLines: 1, isEven: true },
  // A longer description would push the rating out.
  storeInStrip: { nameLines: 1, descriptionLines: 3, isEven: true, isTitled: true },
} satisfies Record<string, TextsLook>;

type Texts = Pick<Product | Store, 'name' | 'description'>;

/** Of products or stores that stand side by side, so that their texts take the same room and leave it to their pictures. */
export const longestTexts = (goods: readonly Texts[]): Texts => ({
  name: longestName(goods),
  description: longestOf(goods.map(({ description }) => description)),
});

export interface GoodsProps {
  goods: Texts & Pick<Product | Store, 'average_rating' | 'rating_count'>;
  place: keyof typeof looks;
  longest?: Texts;
}

export function GoodsName({ goods, place, longest }: GoodsProps) {
  const { nameLines, isTitled }: TextsLook = looks[place];
  return (
    <ClampedText
      lines={nameLines}
      longest={longest?.name ?? undefined}
      style={{ font: isTitled ? 'var(--title-small)' : undefined }}
    >
      {htmlToPlainText(goods.name ?? '')}
    </ClampedText>
  );
}

/** What stands below the name; the children are the price. */
export function GoodsDetails({ goods, place, longest, children }: GoodsProps & { children?: ReactNode }) {
  const { descriptionLines, isEven }: TextsLook = looks[place];
  const description = htmlToPlainText(goods.description);
  return (
    <>
      {(isEven || description || longest?.description) && (
        <ClampedText
          lines={descriptionLines}
          longest={longest?.description}
          style={{ minHeight: '1lh', color: 'var(--body-small-color)', fontSize: 12, lineHeight: '16px' }}
        >
          {description}
        </ClampedText>
      )}
      <RatingRow rating={goods.average_rating} count={goods.rating_count} />
      {children}
    </>
  );
}
