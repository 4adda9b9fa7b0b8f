import { observer } from 'mobx-react-lite';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import type { MenuItem } from '../../../model/menuItem';
import { Thumbnail } from '../../../toolkit/content/Thumbnail';
import { IconView } from '../../../toolkit/controls/IconView';
import type { ChildKind } from './ChildKind';

/** The small picture or icon of a child, for rows in lists. */
export const ChildPicture = observer(function ChildPicture({ child, kind }: { child: MenuItem; kind: ChildKind }) {
  if (kind.hasIcons) return <IconView icon={iconFromName(child.leading)} />;
  return <Thumbnail address={child.image} width={40} />;
});
