import { FreeTextEditorPage, type FreeTextEditorPageProps } from '../../../editor_kit/FreeTextEditorPage';
import { itemLink as link } from '../../../editor_kit/links/itemLink';
import type { PageRow } from '../../../editor_kit/Panel';
import { pickSeveral } from '../../../editor_kit/pickers/ListPickerPage';
import { media } from '../../../editor_kit/pickers/pickerKinds';
import { pickPicture } from '../../../editor_kit/pickers/pickPicture';
import { currentSite } from '../../../model/currentSite';
import { type MenuItem, newMenuItem } from '../../../model/menuItem';
import type { LegacyTextStyle } from '../../../model/textStyles';
import type { Views } from '../../../toolkit/navigation/useViews';
import type { ChildKind } from './BlockChildrenList';
import { BlockTextStyleEditor } from './BlockTextStyleEditor';
import { ChildPicture } from './ChildPicture';

/** A film that may be shown to anybody. */
export const sampleYouTubeId = 'aqz-KE-bpKQ';

const hasMediaLibrary = () => currentSite.site.type !== 'opencart';

const mediaRow = (label: string, value: string): PageRow<MenuItem> => ({
  control: 'page',
  label,
  picture: (child) => <ChildPicture child={child} />,
  value: () => value,
  open: async (child, views) => {
    const show = (address: string) => {
      child.image = address;
    };
    const picked = await pickPicture(views, child.image, show);
    if (picked) show(picked);
  },
});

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

const image = mediaRow('Image', 'Select an image');
const title = textRow('Title', 'title');
const text = textRow('Text', 'description', { maxLines: 16 });

const textStyle: PageRow<MenuItem> = {
  control: 'page',
  label: 'Text Style',
  open: async (child, { open }) => {
    const style = await open<LegacyTextStyle>(
      <BlockTextStyleEditor style={child.textStyle} sample={child.description} />,
    );
    if (style) child.textStyle = style;
  },
};

const makeBlank = async () => [newMenuItem()];

/** One for each picture or film that the owner picks. */
async function makeFromMedia(views: Views) {
  if (!hasMediaLibrary()) return makeBlank();
  const picked = await pickSeveral(views, media);
  return picked.flatMap(({ source_url: image }) => (image ? newMenuItem({ image }) : []));
}

export const pictures: ChildKind = { make: makeFromMedia, rows: [image, link, title] };
export const videos: ChildKind = {
  make: makeFromMedia,
  rows: [mediaRow('Video', 'Select a video'), link, title, textRow('Video URL', 'image')],
};
export const youTubeVideos: ChildKind = {
  make: makeBlank,
  rows: [link, title, textRow('YouTube Video ID', 'image', { hint: sampleYouTubeId, help: 'Enter YouTube Video ID' })],
};
export const texts: ChildKind = { make: makeBlank, rows: [image, link, title, text, textStyle] };
export const markups: ChildKind = { make: makeBlank, rows: [image, link, title, text] };
