import type { ReactNode } from 'react';
import type { Product } from '../../../model/product';
import type { Store } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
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

export interface GoodsProps {
  goods: Pick<Product | Store, 'name' | 'description' | 'average_rating' | 'rating_count'>;
  place: keyof typeof looks;
}

export function GoodsName({ goods, place }: GoodsProps) {
  const { nameLines, isTitled }: TextsLook = looks[place];
  return (
    <ClampedText lines={nameLines} style={{ font: isTitled ? 'var(--title-small)' : undefined }}>
      {htmlToPlainText(goods.name ?? '')}
    </ClampedText>
  );
}

/** What stands below the name; the children are the price. */
export function GoodsDetails({ goods, place, children }: GoodsProps & { children?: ReactNode }) {
  const { descriptionLines, isEven }: TextsLook = looks[place];
  const description = htmlToPlainText(goods.description);
  return (
    <>
      {(isEven || description) && (
        <ClampedText
          lines={descriptionLines}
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
