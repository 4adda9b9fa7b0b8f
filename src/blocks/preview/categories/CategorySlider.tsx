import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { MarksLook } from '../../../toolkit/layouts/CarouselMarks';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';
import { CategoryFace } from './CategoryTile';
import { namePlaceOf } from './namePlaces';
import { useCategories } from './useCategories';

/**
 * Puts the page dots into the right corner, because the name stands in the left one. More than ten dots would reach the
 * name, so a number replaces them.
 */
function marksBesideName({ mainAxisSpacing }: Block, count: number): MarksLook {
  const side = lengthOf(mainAxisSpacing) + 10;
  return { kind: count > 10 ? 'fraction' : 'dots', alignment: 'bottomRight', margin: { right: side, bottom: side } };
}

/** Brands have logos, which must not be cropped. */
const fitOf = ({ blockType }: Block) => (blockType === 'brandSlider' ? 'contain' : 'cover');

export const CategorySlider = observer(function CategorySlider({ block }: BlockPreviewProps) {
  const categories = useCategories(block);
  return (
    <BlockSlider
      block={block}
      items={categories}
      {...(namePlaceOf(block) === 'corner' && { marks: marksBesideName(block, categories.length) })}
    >
      {(category) => (
        <SlideCard block={block} item={category}>
          <CategoryFace block={block} category={category} fit={fitOf(block)} />
        </SlideCard>
      )}
    </BlockSlider>
  );
});
