import { useEffect, useState } from 'react';
import type { MenuItem } from '../../../model/menuItem';
import { useEditing } from '../../../toolkit/navigation/edited';
import { useViews } from '../../../toolkit/navigation/useViews';
import { addChildren } from './addChildren';
import type { BlockChildrenListProps } from './BlockChildrenList';

/** How long a new child stays framed, in milliseconds. */
const MOMENT = 1500;

/** Adds children to a block. The preview scrolls to the last new child and frames it for a moment. */
export function useAddChildren({ block, kind }: BlockChildrenListProps) {
  const views = useViews();
  const [added, setAdded] = useState<MenuItem | null>(null);
  useEditing(added);
  useEffect(() => {
    if (!added) return;
    const timer = setTimeout(setAdded, MOMENT, null);
    return () => clearTimeout(timer);
  }, [added]);
  const add = async () => {
    const made = await kind.make(views, block);
    setAdded(addChildren(block, made) ?? null);
  };
  return { add, added };
}
