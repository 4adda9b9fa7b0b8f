import { action, observable } from 'mobx';
import { useState } from 'react';
import type { Category } from '../../model/storeData';
import type { FoldOutTileProps } from '../../toolkit/controls/FoldOutTile';

type Fold = Required<Pick<FoldOutTileProps, 'isOpen' | 'onOpenChange'>>;

/** Remembers which categories are unfolded, also when their rows leave the DOM or the shop's data is loaded again. */
export function useFolds(): (category: Category) => Fold {
  const [open] = useState(() => observable.set<number>());
  return ({ id }) => ({
    isOpen: open.has(id),
    onOpenChange: action((isOpen) => (isOpen ? open.add(id) : open.delete(id))),
  });
}
