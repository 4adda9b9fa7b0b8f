import type { MenuItem } from '../../model/menuItem';
import type { PageRow } from '../Panel';
import { LinkName } from './LinkName';
import { type LinkType, linkTypes } from './linkTypes';

const linkRow = (links: readonly LinkType[]): PageRow<MenuItem> => ({
  control: 'page',
  label: 'Link',
  value: ({ linkType, linkId }) =>
    linkType ? <LinkName links={links} type={linkType} id={linkId} /> : 'Navigate to respective page on click',
  open: (item, { open }) =>
    open(import('./LinkTargetPicker').then((it) => <it.LinkTargetPicker item={item} links={links} />)),
  unset: {
    when: ({ linkType }) => linkType !== '',
    to: () => ({ linkType: '', linkId: '0' }),
  },
});

export const itemLink = linkRow(linkTypes);

const described = linkTypes.map(({ fields, ...link }) => ({
  ...link,
  fields: fields?.filter((row) => !('field' in row) || row.field !== 'description'),
}));

/** For items whose description the app shows. Links to web pages can't store there which page elements to hide. */
export const describedItemLink = linkRow(described);

/** For menu entries, which need a title: a link to "Cart" or to a page of the app gives them its own. */
export const menuItemLink = linkRow(
  described.map((link) => ({
    ...link,
    keepsTitle: false,
    givesTitle: link.targets || link.fields ? undefined : link.label,
  })),
);
