import type { PageRow } from '../../../editor_kit/Panel';
import { type MenuItem, newMenuItem } from '../../../model/menuItem';
import { FreeTextEditorPage, type FreeTextEditorPageProps } from '../FreeTextEditorPage';
import type { ChildKind } from './BlockChildrenList';
import { sampleYouTubeId } from './sampleYouTubeId';

/** A text that is typed on a page of its own. */
const textRow = (
  label: string,
  field: 'title' | 'description' | 'image',
  page: FreeTextEditorPageProps = {},
): PageRow<MenuItem> => ({
  control: 'page',
  label,
  value: (child) => child[field],
  open: async (child, { open }) => {
    const text = await open<string>(<FreeTextEditorPage {...page} title={label} initialText={child[field]} />);
    if (text !== undefined) child[field] = text;
  },
});

const title = textRow('Title', 'title');
const text = textRow('Text', 'description', { maxLines: 16 });

const make = async () => newMenuItem();

export const pictures: ChildKind = { make, rows: [title] };
export const videos: ChildKind = { make, rows: [title, textRow('Video URL', 'image')] };
export const youTubeVideos: ChildKind = {
  make,
  rows: [
    title,
    textRow('YouTube Video ID', 'image', { hintText: sampleYouTubeId, helperText: 'Enter YouTube Video ID' }),
  ],
};
export const texts: ChildKind = { make, rows: [title, text] };
export const markups: ChildKind = { make, rows: [title, text] };
