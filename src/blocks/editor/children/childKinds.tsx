import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { describedItemLink, itemLink } from '../../../editor_kit/links/itemLink';
import type { PageRow, PanelRow } from '../../../editor_kit/Panel';
import { pickSeveral } from '../../../editor_kit/pickers/pickEntries';
import { hasWordPress, media, uploadedVideos, uploadPage } from '../../../editor_kit/pickers/pickerKinds';
import { pickPicture, pickVideo } from '../../../editor_kit/pickers/pickPicture';
import { typeText } from '../../../editor_kit/typeText';
import type { Block } from '../../../model/block';
import { currentSite } from '../../../model/currentSite';
import { iconStyle, type MenuItem, newMenuItem } from '../../../model/menuItem';
import { webAddressOf } from '../../../platform/webAddressOf';
import type { Views } from '../../../toolkit/navigation/useViews';
import { buttonLook } from '../../preview/buttons/buttonLook';
import { isSampleText } from '../kinds/sampleTexts';
import { editTextStyle } from './BlockTextStyleEditor';
import { ButtonStyleEditor } from './ButtonStyleEditor';
import type { ChildKind } from './ChildKind';
import { ChildTitleField } from './ChildTitleField';

/** The ID of a video with a free licence. */
export const sampleYouTubeId = 'aqz-KE-bpKQ';

const image = {
  control: 'picture',
  field: 'image',
  label: 'Image',
  help: 'Select an image',
  countsOnBack: true,
} as const;
const video = { ...image, label: 'Video', help: 'Select a video', isVideo: true } as const;
const videoAddress = {
  control: 'longText',
  field: 'image',
  label: 'Video URL',
  complete: webAddressOf,
} as const;
const title = { control: 'longText', field: 'title', label: 'Title', isSampleText } as const;
const text = {
  control: 'longText',
  field: 'description',
  label: 'Text',
  maxLines: 16,
  isSampleText,
} as const;
const html = { ...text, isVerbatim: true } as const;
const titleOfText = { ...title, note: 'Not shown. Customers read the “Text”' };

/**
 * Opens the media library on the shop's own site. That page can't return a picture, so the owner then selects it in a
 * row above.
 */
const upload: PanelRow<MenuItem> = {
  control: 'page',
  label: 'Upload Image',
  value: () => 'Into your shop’s library. Then select it above',
  when: () => currentSite.site.type === 'woocommerce',
  open: (_child, { open }) =>
    open(
      import('../../../app_context/shopPages/SessionWebViewPage').then((it) => (
        <it.SessionWebViewPage address={uploadPage()} />
      )),
    ),
};

const textStyle: PageRow<MenuItem> = {
  control: 'page',
  label: 'Text Style',
  open: (child, views) => {
    const before = child.textStyle;
    const change = (style = before) => {
      child.textStyle = style;
    };
    return editTextStyle(views, { style: before, sample: child.description, onChange: change });
  },
};

const makeBlank = async () => [newMenuItem()];

/** Makes a child for each picture or video that the owner picks. Sites without a media library get one empty child. */
const makeFrom = (library: typeof media) => async (views: Views) => {
  if (!hasWordPress()) return makeBlank();
  const picked = await pickSeveral(views, library);
  return picked.flatMap(({ source_url: image }) => (image ? newMenuItem({ image }) : []));
};

const fillBy =
  (pick: typeof pickPicture): ChildKind['fill'] =>
  async (views, child) => {
    if (child.image) return;
    const take = (address: string) => {
      child.image = address;
    };
    const address = await pick(views, child.image, take);
    if (address !== undefined) take(address);
  };

const hiddenTitle = (block: Block): PanelRow<MenuItem> => ({
  control: 'custom',
  draw: (child) => <ChildTitleField block={block} child={child} />,
});

export const pictures: ChildKind = {
  fill: fillBy(pickPicture),
  make: makeFrom(media),
  rows: (block) => [image, itemLink, upload, hiddenTitle(block)],
};
export const videos: ChildKind = {
  fill: fillBy(pickVideo),
  make: makeFrom(uploadedVideos),
  rows: (block) => [video, itemLink, upload, hiddenTitle(block), videoAddress],
};
export const youTubeVideos: ChildKind = {
  make: makeBlank,
  rows: (block) => [
    itemLink,
    hiddenTitle(block),
    { ...videoAddress, label: 'YouTube Video ID', hint: sampleYouTubeId, help: 'Enter YouTube Video ID' },
  ],
};

const writeOwn =
  ({ label: title, control, field, ...page }: typeof text | typeof html): ChildKind['fill'] =>
  async (views, child) => {
    const value = child[field];
    if (value ? !isSampleText(value) : child.image) return;
    const onChange = (own: string) => {
      child[field] = own;
    };
    await typeText(views, { ...page, title, value, onChange });
  };

export const texts: ChildKind = {
  fill: writeOwn(text),
  isSample: ({ description, image, linkType }) => isSampleText(description) && !image && !linkType,
  make: makeBlank,
  rows: (block) => [image, describedItemLink, upload, hiddenTitle(block), text, textStyle],
};
export const animatedTexts: ChildKind = {
  ...texts,
  rows: [{ ...image, help: 'Not shown with animated texts' }, describedItemLink, upload, titleOfText, text, textStyle],
};
export const htmlTexts: ChildKind = {
  fill: writeOwn(html),
  make: makeBlank,
  rows: (block) => [
    { ...image, help: 'Not shown. The HTML of the “Text” can have pictures' },
    describedItemLink,
    upload,
    hiddenTitle(block),
    html,
  ],
};

const icon = { control: 'icon', field: 'leading', label: 'Icon', help: 'Select an icon' } as const;
const optionalIcon = { ...icon, unset: { to: '' } } as const;
const trailingIcon = { ...optionalIcon, field: 'trailing', label: 'Trailing Icon' } as const;
const description = { control: 'longText', field: 'description', label: 'Description' } as const;

const newContact = (values: Parameters<typeof newMenuItem>[0] = {}) =>
  newMenuItem({ title: 'Contact Us', leading: `${iconFamilies.cupertino}.chat_bubble`, ...values });

/** New items take their icon's colour from the block's first item. */
const makeLikeFirst = async (_views: Views, { children: [first] }: Block) => [
  newContact({ iconStyle: iconStyle.make({ color: first?.iconStyle?.color ?? 0xff000000 }) }),
];

export const icons: ChildKind = { hasIcons: true, make: makeLikeFirst, rows: [icon, itemLink, title] };
export const tiles: ChildKind = { ...icons, rows: [optionalIcon, trailingIcon, describedItemLink, title, description] };

const buttonStyle = (block: Block): PageRow<MenuItem> => ({
  control: 'page',
  label: 'Button Style',
  open: (child, { open }) => open(<ButtonStyleEditor block={block} child={child} />),
  unset: { when: (child) => child.buttonStyle !== null, to: () => ({ buttonStyle: null }) },
});

export const buttons: ChildKind = {
  hasIcons: true,
  make: async () => [newContact()],
  rows: (block) => [
    itemLink,
    title,
    {
      ...optionalIcon,
      label: 'Button Icon',
      help: buttonLook(block.style).hasIcon ? icon.help : 'Seen in the styles 4 to 6',
    },
    ...(block.blockType === 'buttonList' ? [buttonStyle(block)] : []),
  ],
};
