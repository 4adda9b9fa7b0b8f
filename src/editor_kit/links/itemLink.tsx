import { runInAction } from 'mobx';
import type { MenuItem } from '../../model/menuItem';
import type { PageRow } from '../Panel';
import { LinkName } from './LinkName';
import { LinkTargetPicker } from './LinkTargetPicker';
import { linkTypes } from './linkTypes';

/** The row in which an item's link is seen, changed and taken back. */
export const itemLink: PageRow<MenuItem> = {
  control: 'page',
  label: 'Link',
  value: ({ linkType, linkId }) =>
    linkType ? <LinkName links={linkTypes} type={linkType} id={linkId} /> : 'Navigate to respective page on click',
  open: (item, { open }) => open(<LinkTargetPicker item={item} links={linkTypes} />),
  unset: {
    when: ({ linkType }) => linkType !== '',
    do: (item) => runInAction(() => Object.assign(item, { linkType: '', linkId: '0' })),
  },
};
