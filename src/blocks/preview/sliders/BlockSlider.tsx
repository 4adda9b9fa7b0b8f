import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Block } from '../../../model/block';
import { Carousel, type CarouselProps } from '../../../toolkit/layouts/Carousel';
import { lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { isEdited } from '../../../toolkit/navigation/edited';
import { cssColor } from '../../../toolkit/theme/color';
import { BlockCard } from '../frame/BlockCard';
import { BlockFrame } from '../frame/BlockFrame';
import type { BlockItemsProps } from '../frame/BlockItemsProps';
import { nameOfBlock } from '../nameOfBlock';
import { PlainBlock } from '../PlainBlock';

type Movement<Item> = Omit<CarouselProps<Item>, 'label' | 'height' | 'tileWidth' | keyof BlockItemsProps<Item>>;

/** A block that shows its items in a slider. By default each page stays for three seconds and has a dot. */
export const BlockSlider = observer(function BlockSlider<Item>(props: BlockItemsProps<Item> & Movement<Item>) {
  const { block, items, children, ...movement } = props;
  if (items.length === 0) return <PlainBlock block={block} />;
  const { top, bottom } = block.blockPadding;
  const edited = items.findIndex((item) => isEdited(item as object));
  return (
    <BlockFrame block={block}>
      <div style={{ padding: paddingOf({ top, bottom }) }}>
        <Carousel
          autoplayDelay={3000}
          marks={{ margin: { bottom: lengthOf(block.mainAxisSpacing) + 10 } }}
          {...movement}
          {...(edited >= 0 && { start: edited, autoplayDelay: null })}
          label={nameOfBlock(block)}
          items={items}
          height={block.childHeight}
          tileWidth={block.childWidth}
        >
          {children}
        </Carousel>
      </div>
    </BlockFrame>
  );
});

interface SlideCardProps {
  block: Block;
  item: object;
  children: ReactNode;
}

/** The card that fills a page, in sliders that show one item at a time. */
export const SlideCard = observer(function SlideCard({ block, item, children }: SlideCardProps) {
  return (
    <BlockCard
      block={block}
      item={item}
      isFramed={false}
      color="var(--card)"
      ink={cssColor(block.backgroundColor)}
      style={{ margin: lengthOf(block.mainAxisSpacing) }}
    >
      {children}
    </BlockCard>
  );
});
