import { observer } from 'mobx-react-lite';
import type { MenuItem } from '../../../model/menuItem';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import './ChildPicture.css';

/** A child's picture, small, for the rows that stand for it. */
export const ChildPicture = observer(function ChildPicture({ child }: { child: MenuItem }) {
  return (
    <span className="child-picture">
      <NetworkImage address={child.image} />
    </span>
  );
});
