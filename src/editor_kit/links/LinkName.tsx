import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../blocks/preview/AppContext';
import type { MenuItem } from '../../model/menuItem';
import { linkTypes } from './linkTypes';

/** Where an item leads, in words: "Category: Lamps". */
export const LinkName = observer(function LinkName({ item }: { item: MenuItem }) {
  const model = useAppModel();
  const { linkType, linkId } = item;
  if (!linkType) return 'Navigate to respective page on click';
  const link = linkTypes.find(({ type }) => type === linkType);
  const target = (link?.targets || link?.fields) && (link.targets?.nameOf?.(model, linkId) ?? linkId);
  return [link?.label ?? linkType, target].filter(Boolean).join(': ');
});
