import { useEffect, useState } from 'react';
import type { MenuItem } from '../../../model/menuItem';
import { useEditing } from '../../../toolkit/navigation/edited';
import { useViews } from '../../../toolkit/navigation/useViews';
import { addChildren } from './addChildren';
import type { BlockChildrenListProps } from './BlockChildrenList';
import { useOpenChild } from './useOpenChild';

/** How long a new child stays framed, in milliseconds. */
const MOMENT = 1500;

/**
 * Adds children to a block. The preview scrolls to the last new child and frames it for a moment. A child that is still
 * empty opens, so that the owner fills it.
 */
export function useAddChildren({ block, kind }: BlockChildrenListProps) {
  const views = useViews();
  const [added, setAdded] = useState<MenuItem | null>(null);
  useEditing(added);
  useEffect(() => {
    if (!added) return;
    const timer = setTimeout(setAdded, MOMENT, null);
    return () => clearTimeout(timer);
  }, [added]);
  const openChild = useOpenChild(block);
  const add = async () => {
    const last = addChildren(block, await kind.make(views, block));
    setAdded(last ?? null);
    if (last && !last.image && !last.leading) openChild(last);
  };
  return { add, added };
}
