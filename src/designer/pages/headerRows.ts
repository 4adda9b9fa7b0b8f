import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Panel } from '../../editor_kit/Panel';
import type { SliverAppBarSettings } from '../../model/pages';
import { webAddressOf } from '../../platform/webAddressOf';

const unset = { to: null, label: 'Delete' };

/** The picture or video behind a page, or behind its header. */
export const backgroundRows: Panel<Pick<SliverAppBarSettings, 'backgroundImage' | 'backgroundVideo'>> = [
  {
    control: 'picture',
    field: 'backgroundImage',
    label: 'Background Image',
    icon: editorIcon('photo_outlined'),
    unset,
  },
  {
    control: 'picture',
    field: 'backgroundVideo',
    label: 'Background Video',
    isVideo: true,
    icon: editorIcon('videocam_outlined'),
    unset,
  },
  {
    control: 'longText',
    field: 'backgroundVideo',
    label: 'Video URL',
    icon: editorIcon('link'),
    complete: webAddressOf,
  },
];

export const headerRows: Panel<SliverAppBarSettings> = [
  { control: 'switch', field: 'snap', label: 'Snap' },
  { control: 'switch', field: 'pin', label: 'Pin' },
  { control: 'switch', field: 'floating', label: 'Floating' },
  { control: 'switch', field: 'stretch', label: 'Stretch' },
  { control: 'slider', field: 'height', label: 'Height', min: 0, max: 500, step: 0.1 },
  ...backgroundRows,
];
