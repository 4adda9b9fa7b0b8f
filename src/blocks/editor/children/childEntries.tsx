import type { ListKind } from '../../../editor_kit/lists/ListKind';
import type { MenuItem } from '../../../model/menuItem';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import type { ChildKind } from './ChildKind';
import { ChildPicture } from './ChildPicture';
import { titleOf } from './titleOf';

/** How children stand in their lists. Texts are told apart by what they say, since all are called "New" at first. */
export const childEntries = (kind: ChildKind): ListKind<MenuItem> => ({
  titleOf,
  detailOf: ({ description }) =>
    description.trim() && <ClampedText lines={1}>{htmlToPlainText(description)}</ClampedText>,
  pictureOf: (child) => <ChildPicture child={child} kind={kind} />,
});
