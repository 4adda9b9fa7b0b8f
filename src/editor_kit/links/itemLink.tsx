import type { MenuItem } from '../../model/menuItem';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import type { PageRow } from '../Panel';
import { LinkName } from './LinkName';
import { type LinkType, linkTypes } from './linkTypes';

const linkRow = (links: readonly LinkType[]): PageRow<MenuItem> => ({
  control: 'page',
  label: 'Link',
  value: ({ linkType, linkId }) =>
    linkType ? <LinkName links={links} type={linkType} id={linkId} /> : 'Navigate to respective page on click',
  open: async (item, { open }) => {
    const loaded = await loadForPress(import('./LinkTargetPicker'));
    return loaded && open(<loaded.LinkTargetPicker item={item} links={links} />);
  },
  unset: {
    when: ({ linkType }) => linkType !== '',
    to: () => ({ linkType: '', linkId: '0' }),
  },
});

/** The row in which an item's link is seen, changed and taken back. */
export const itemLink = linkRow(linkTypes);

const described = linkTypes.map(({ fields, ...link }) => ({
  ...link,
  fields: fields?.filter((row) => !('field' in row) || row.field !== 'description'),
}));

/** The same for an item whose description the app shows, and which can't keep there what a link hides of its page. */
export const describedItemLink = linkRow(described);

/** The same for an entry of a menu, which can't do without a title. */
export const menuItemLink = linkRow(described.map((link) => ({ ...link, givesTitle: !link.targets && !link.fields })));
