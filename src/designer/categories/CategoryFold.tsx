import type { Category } from '../../model/storeData';
import { FoldOutTile, type FoldOutTileProps } from '../../toolkit/controls/FoldOutTile';
import { ListTile } from '../../toolkit/controls/ListTile';
import './CategoryFold.css';

export interface CategoryFoldProps extends Omit<FoldOutTileProps, 'arrow'> {
  subcategories: readonly Category[];
}

/** A category's row, which unfolds its subcategories. A category without any shows `trailing` in place of the arrow. */
export function CategoryFold({
  subcategories,
  trailing,
  isOpen,
  onOpenChange,
  arrowIcon,
  children,
  ...row
}: CategoryFoldProps) {
  if (subcategories.length === 0) {
    return (
      <div className="ink">
        <ListTile {...row} trailing={trailing} />
      </div>
    );
  }
  return (
    <div className="category-fold" data-open={isOpen || undefined}>
      <FoldOutTile {...row} {...{ isOpen, onOpenChange, arrowIcon }}>
        {children}
      </FoldOutTile>
    </div>
  );
}
