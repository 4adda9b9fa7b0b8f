import { observer } from 'mobx-react-lite';
import { toTitleCase } from '../../model/toTitleCase';
import type { LinkTargets } from './targets';
import { useTargetName } from './useTargetName';

export interface LinkNameProps {
  /** The kinds of links that there are. */
  links: readonly { type: string; label: string; targets?: LinkTargets; fields?: unknown }[];
  type: string;
  id: string;
}

/** Where a link leads, in words: "Category: Lamps". */
export const LinkName = observer(function LinkName({ links, type, id }: LinkNameProps) {
  const link = links.find((each) => each.type === type);
  const target = useTargetName(link?.targets, id);
  // Before anything is chosen the id is 0.
  const isTold = (link?.targets || link?.fields) && target !== '0';
  return [link?.label ?? toTitleCase(type), isTold && target].filter(Boolean).join(': ');
});
