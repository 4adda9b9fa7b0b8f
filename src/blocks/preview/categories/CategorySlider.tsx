import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import type { BlockPreviewProps } from '../PreviewFamily';
import { BlockSlider, SlideCard } from '../sliders/BlockSlider';
import { CategoryFace } from './CategoryTile';
import { namePlaceOf } from './namePlaces';
import { useCategories } from './useCategories';

/** More wouldn't fit: in the corner there is a name beside them. */
const MOST_DOTS = { bottomCenter: 20, bottomRight: 10 };

/** Brands have logos, which are shown whole. */
const fitOf = ({ blockType }: Block) => (blockType === 'brandSlider' ? 'contain' : 'cover');

export const CategorySlider = observer(function CategorySlider({ block }: BlockPreviewProps) {
  const categories = useCategories(block);
  const alignment = namePlaceOf(block) === 'corner' ? 'bottomRight' : 'bottomCenter';
  const side = lengthOf(block.mainAxisSpacing) + 10;
  return (
    <BlockSlider
      block={block}
      items={categories}
      marks={{
        kind: categories.length > MOST_DOTS[alignment] ? 'fraction' : 'dots',
        alignment,
        margin: { left: side, right: side, bottom: side },
      }}
    >
      {(category) => (
        <SlideCard block={block} item={category}>
          <CategoryFace block={block} category={category} fit={fitOf(block)} placeholderColor="rgb(0 0 0 / 12%)" />
        </SlideCard>
      )}
    </BlockSlider>
  );
});
