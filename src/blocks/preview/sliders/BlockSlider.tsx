import { observer } from 'mobx-react-lite';
import { Carousel, type CarouselProps } from '../../../toolkit/layouts/Carousel';
import { paddingOf } from '../../../toolkit/layouts/sizes';
import { isEdited } from '../../../toolkit/navigation/edited';
import { cssColor } from '../../../toolkit/theme/color';
import { BlockCard } from '../frame/BlockCard';
import { BlockFrame } from '../frame/BlockFrame';
import type { BlockItemsProps } from '../frame/BlockItemsProps';
import { nameOfBlock } from '../nameOfBlock';

type Movement<Item> = Omit<CarouselProps<Item>, 'label' | 'height' | 'tileWidth' | keyof BlockItemsProps<Item>>;

/** A block whose items take turns, each on a card as wide as the block. */
export const BlockSlider = observer(function BlockSlider<Item>(props: BlockItemsProps<Item> & Movement<Item>) {
  const { block, items, children, ...movement } = props;
  const { top, bottom } = block.blockPadding;
  const edited = items.findIndex((item) => isEdited(item as object));
  return (
    <BlockFrame block={block}>
      <div style={{ padding: paddingOf({ top, bottom }) }}>
        <Carousel
          {...movement}
          {...(edited >= 0 && { start: edited, autoplayDelay: null })}
          label={nameOfBlock(block)}
          items={items}
          height={block.childHeight}
          tileWidth={block.childWidth}
        >
          {(item, index) => (
            <BlockCard
              block={block}
              item={item as object}
              isFramed={false}
              color="var(--card)"
              ink={cssColor(block.backgroundColor)}
              margin={block.mainAxisSpacing}
            >
              {children(item, index)}
            </BlockCard>
          )}
        </Carousel>
      </div>
    </BlockFrame>
  );
});
