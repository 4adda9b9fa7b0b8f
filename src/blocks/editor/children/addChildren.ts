import { runInAction } from 'mobx';
import type { MenuItem } from '../../../model/menuItem';

/** Still as the new block came with it, with nothing to show. */
export const isUntouched = ({ title, description, image, leading, linkType }: MenuItem) =>
  title === 'New' && !(description || image || leading || linkType);

/** Pictures take the places of children that nobody has touched. All others come last. */
export function addChildren(children: MenuItem[], added: readonly MenuItem[]): void {
  runInAction(() => {
    for (const child of added) {
      const place = child.image ? children.findIndex(isUntouched) : -1;
      if (place < 0) children.push(child);
      else children[place] = child;
    }
  });
}
