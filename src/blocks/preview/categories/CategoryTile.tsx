import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { Category } from '../../../model/storeData';
import { BlockCard, type BlockCardProps } from '../frame/BlockCard';
import { ShopPicture, type ShopPictureProps } from '../frame/ShopPicture';
import { textStyleFromSettings } from '../frame/textStyleFromSettings';
import { CategoryName } from './CategoryName';
import './CategoryTile.css';
import { isNameStyled, type NamePlace, namePlaceOf } from './namePlaces';

interface CategoryFaceProps extends Omit<ShopPictureProps, 'address'> {
  block: Block;
  category: Category;
  /** The longest name of the categories in the row. */
  longest?: string;
}

/** Whether a name in this place makes the picture smaller. All tiles then reserve the same room for their names. */
const takesRoom = (place: NamePlace) => place === 'below' || place === 'card' || place === 'smallCard';

const lines = { below: 2, smallBelow: 1, card: 2, smallCard: 3, picture: 2, corner: 2 };

type NameProps = Pick<CategoryFaceProps, 'block' | 'category' | 'longest'>;

const PlacedName = observer(function PlacedName({ block, category, longest }: NameProps) {
  const place = namePlaceOf(block);
  const style = block.textStyle && isNameStyled(place) ? textStyleFromSettings(block.textStyle) : undefined;
  return (
    place && (
      <CategoryName
        category={category}
        longest={takesRoom(place) ? longest : undefined}
        lines={lines[place]}
        style={style}
      />
    )
  );
});

/** The content of a category's card: the picture and, in some styles, the name. */
export const CategoryFace = observer(function CategoryFace({
  block,
  category,
  longest,
  ...picture
}: CategoryFaceProps) {
  return (
    <div className="category-face" data-name={namePlaceOf(block)}>
      <ShopPicture address={category.image} {...picture} />
      <PlacedName block={block} category={category} longest={longest} />
    </div>
  );
});

/** A category in a grid or a strip. The style of the block decides where the name stands. */
export const CategoryTile = observer(function CategoryTile(props: CategoryFaceProps & Pick<BlockCardProps, 'color'>) {
  const { block, category, longest, color, ...picture } = props;
  const place = namePlaceOf(block);
  if (place !== 'below' && place !== 'smallBelow') {
    return (
      <BlockCard block={block} color={place === 'card' ? 'var(--card)' : color}>
        <CategoryFace block={block} category={category} longest={longest} {...picture} />
      </BlockCard>
    );
  }
  return (
    <div className="category-face" data-name={place}>
      <BlockCard block={block}>
        <ShopPicture address={category.image} {...picture} />
      </BlockCard>
      <PlacedName block={block} category={category} longest={longest} />
    </div>
  );
});
