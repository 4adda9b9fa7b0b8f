/*
 * Supplies the destination lists for the demo's navigation samples. One helper turns icon names
 * into icons, so the lists hold plain names and the type checks them against the catalogue. The
 * samples refer to destinations by index, so the order matters.
 */
import { type EditorIconName, editorIcon } from '../../../catalogues/icons/editorIcons';
import type { Destination } from '../../../toolkit/navigation/Destinations';

/**
 * Without a fourth argument the badge is undefined.
 */
const destination = (
  label: string,
  icon: EditorIconName,
  selectedIcon: EditorIconName,
  badge?: Destination['badge'],
): Destination => ({ label, icon: editorIcon(icon), selectedIcon: editorIcon(selectedIcon), badge });

/** The screens of the demo app itself. */
export const m3AppDestinations = [
  destination('Components', 'widgets_outlined', 'widgets'),
  destination('Color', 'format_paint_outlined', 'format_paint'),
  destination('Typography', 'text_snippet_outlined', 'text_snippet'),
  destination('Elevation', 'invert_colors_outlined', 'opacity'),
];

export const m3ExampleDestinations = [
  destination('Explore', 'explore_outlined', 'explore'),
  destination('Pets', 'pets_outlined', 'pets'),
  destination('Account', 'account_box_outlined', 'account_box'),
];

/**
 * The badges cover counts of different lengths, from 3 to 1000.
 */
export const m3BadgeDestinations = [
  destination('Mail', 'mail_outlined', 'mail', 1000),
  destination('Chat', 'chat_bubble_outline', 'chat_bubble', 10),
  destination('Rooms', 'group_outlined', 'group_rounded', ''),
  destination('Meet', 'videocam_outlined', 'videocam', 3),
];

/**
 * The drawer puts its Mail heading above the first entry, so Inbox must stay in front.
 */
export const m3MailDestinations = [
  destination('Inbox', 'inbox_outlined', 'inbox'),
  destination('Outbox', 'send_outlined', 'send'),
  destination('Favorites', 'favorite_border', 'favorite'),
  destination('Trash', 'delete_outline', 'delete'),
];

/**
 * The labels differ in text only and share one pair of icons.
 */
export const m3LabelDestinations = ['Family', 'School', 'Work'].map((label) =>
  destination(label, 'bookmark_border', 'bookmark'),
);
