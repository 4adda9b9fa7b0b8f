import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { BlockCard } from '../frame/BlockCard';
import { UprightBlockGrid } from '../frame/BlockGrid';
import { lightOnlyColor } from '../frame/lightOnlyColor';
import { longestName } from '../frame/longestOf';
import { ShopPicture } from '../frame/ShopPicture';
import type { BlockPreviewProps } from '../PreviewFamily';
import { CategoryName } from './CategoryName';
import './CategoryPresets.css';
import { useCategories } from './useCategories';

/** The colours of the cards: peach, lavender, pale cyan and pink. */
const cardColors = [0xffffd0b0, 0xffe6ceff, 0xffe6ffff, 0xffffc1e3];

/** The first four categories on large cards, each in a colour of its own. */
const ColoredCategories = observer(function ColoredCategories({ block }: BlockPreviewProps) {
  const categories = useCategories(block).slice(0, cardColors.length);
  return (
    <UprightBlockGrid block={block} items={categories} headerSides={null}>
      {(category, index) => (
        <BlockCard block={block} color={lightOnlyColor(cardColors[index]!)} style={{ margin: 'var(--card-margin)' }}>
          <div
            className="colored-category"
            style={{ '--ground': lightOnlyColor(cardColors[index]!, 'var(--scaffold-background)') } as CSSProperties}
          >
            <div className="colored-category-picture">
              <NetworkImage address={category.image} fit="contain" placeholderColor="transparent" />
            </div>
            <CategoryName category={category} lines={3} />
          </div>
        </BlockCard>
      )}
    </UprightBlockGrid>
  );
});

const RoundCategories = observer(function RoundCategories({ block }: BlockPreviewProps) {
  const categories = useCategories(block);
  const longest = longestName(categories);
  return (
    <UprightBlockGrid block={block} items={categories} radius={block.borderRadius}>
      {(category) => (
        <div className="round-category">
          <BlockCard block={block} color="var(--card)" radius={200}>
            <ShopPicture address={category.image} />
          </BlockCard>
          <CategoryName category={category} longest={longest} lines={3} />
        </div>
      )}
    </UprightBlockGrid>
  );
});

/** Categories in one of two ready-made looks. */
export const CategoryPresets = observer(function CategoryPresets({ block }: BlockPreviewProps) {
  return block.style === 'STYLE2' ? <ColoredCategories block={block} /> : <RoundCategories block={block} />;
});
