import type { ListKind } from '../../../editor_kit/lists/ListKind';
import type { MenuItem } from '../../../model/menuItem';
import { titleOf } from '../../../model/pages';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import type { ChildKind } from './ChildKind';
import { ChildPicture } from './ChildPicture';

/** How lists show the children of a block. They include the description, because all new texts have the title "New". */
export const childEntries = (kind: ChildKind): ListKind<MenuItem> => ({
  titleOf,
  detailOf: ({ description }) =>
    description.trim() && <ClampedText lines={1}>{htmlToPlainText(description)}</ClampedText>,
  pictureOf: (child) => <ChildPicture child={child} kind={kind} />,
});
