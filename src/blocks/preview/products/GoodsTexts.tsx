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
  /** Keeps an empty line for a missing description, so that neighbouring cards stay aligned. */
  isEven?: boolean;
  /** Whether the name has the theme's title style. */
  isTitled?: boolean;
}

/** How much text of a product or a store is shown, by the place where it stands. */
const looks = {
  productInGrid: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInSidewaysGrid: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInList: { nameLines: 2, descriptionLines: 1, isEven: true },
  productInStrip: { nameLines: 2, descriptionLines: 2, isTitled: true },
  productInSlider: { nameLines: 2, descriptionLines: 2, isEven: true, isTitled: true },
  storeInList: { nameLines: 1, descriptionLines: Infinity, isTitled: true },
  storeInTile: { nameLines: Infinity, descriptionLines: 1, isEven: true },
  // With more lines, the description would push the rating off the card.
  storeInStrip: { nameLines: 1, descriptionLines: 3, isEven: true, isTitled: true },
} satisfies Record<string, TextsLook>;

type Texts = Pick<Product | Store, 'name' | 'description'>;

/**
 * The longest name and description of products that stand side by side. All cards reserve room for these, so that their
 * pictures are equally high.
 */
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

/** The description and rating of a product or a store, followed by the `children`, such as the price. */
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
