import { observer } from 'mobx-react-lite';
import type { MenuItem } from '../../model/menuItem';
import { linkTypes } from './linkTypes';
import { useTargetName } from './useTargetName';

/** Where an item leads, in words: "Category: Lamps". */
export const LinkName = observer(function LinkName({ item }: { item: MenuItem }) {
  const { linkType, linkId } = item;
  const link = linkTypes.find(({ type }) => type === linkType);
  const target = useTargetName(link?.targets, linkId);
  if (!linkType) return 'Navigate to respective page on click';
  return [link?.label ?? linkType, (link?.targets || link?.fields) && target].filter(Boolean).join(': ');
});
