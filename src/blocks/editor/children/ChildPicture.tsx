import { observer } from 'mobx-react-lite';
import type { MenuItem } from '../../../model/menuItem';
import { Thumbnail } from '../../../toolkit/content/Thumbnail';

/** A child's picture, small, for the rows that stand for it. */
export const ChildPicture = observer(function ChildPicture({ child }: { child: MenuItem }) {
  return <Thumbnail address={child.image} width={40} />;
});
