import { observer } from 'mobx-react-lite';
import { toTitleCase } from '../../model/toTitleCase';
import type { LinkTargets } from './targets';
import { targetText } from './targetText';
import { useTargetName } from './useTargetName';

interface NamedLink {
  type: string;
  label: string;
  targets?: LinkTargets;
  fields?: readonly { control: string; complete?: (text: string) => string | undefined }[];
}

export interface LinkNameProps {
  links: readonly NamedLink[];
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
  if (typed && link.fields!.some(({ complete }) => complete && complete(typed) === undefined))
    return `${link.label}: “${typed}” leads nowhere`;
  return [link?.label ?? toTitleCase(type), typed || targetText(target)].filter(Boolean).join(': ');
});
