import { observer } from 'mobx-react-lite';
import { toTitleCase } from '../../model/toTitleCase';
import type { LinkTargets } from './targets';
import { targetText } from './targetText';
import { useTargetName } from './useTargetName';

export interface LinkNameProps {
  links: readonly { type: string; label: string; targets?: LinkTargets; fields?: unknown }[];
  type: string;
  id: string;
}

/** The second line of an item with a link, unless the title already says where the link leads. */
export function linkDetail(title: string, link: LinkNameProps) {
  const found = link.links.find(({ type }) => type === link.type);
  const isSaid = found?.label === title && !found.targets && !found.fields;
  return link.type && !isSaid && <LinkName {...link} />;
}

/** Where a link leads, in words: "Category: Lamps". */
export const LinkName = observer(function LinkName({ links, type, id }: LinkNameProps) {
  const link = links.find((each) => each.type === type);
  const target = useTargetName(link?.targets, id);
  const typed = link?.fields && id !== '0' && id;
  return [link?.label ?? toTitleCase(type), typed || targetText(target)].filter(Boolean).join(': ');
});
