import { EditorPage } from '../../../editor_kit/EditorPage';
import type { Panel } from '../../../editor_kit/Panel';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { BoxInsets } from '../../../model/boxInsets';
import type { BlogSettings } from '../../../model/shopSettings';
import { TabBar } from '../../../toolkit/navigation/TabBar';
import { TabPager } from '../../../toolkit/navigation/TabPager';
import { Tabs } from '../../../toolkit/navigation/Tabs';
import { PostListPreview } from './PostListPreview';

const size = { control: 'slider', min: 0, max: 1000, step: 0.1 } as const;

const sides: Panel<BoxInsets> = [
  { ...size, field: 'right', label: 'Right' },
  { ...size, field: 'top', label: 'Top' },
  { ...size, field: 'left', label: 'Left' },
  { ...size, field: 'bottom', label: 'Bottom' },
];

const panels: Record<string, Panel<BlogSettings>> = {
  Padding: [{ control: 'group', field: 'padding', rows: sides }],
  Margin: [{ control: 'group', field: 'margin', rows: sides }],
  Settings: [
    { ...size, field: 'elevation', label: 'Elevation' },
    { ...size, field: 'borderRadius', label: 'Border Radius' },
  ],
  Style: [
    {
      control: 'choice',
      field: 'postItemStyle',
      label: 'Style',
      options: [1, 2, 3, 4, 5, 6].map((number) => ({ label: `STYLE ${number}`, value: `STYLE${number}` })),
      fallback: 'STYLE1',
    },
    { control: 'switch', field: 'firstPostAsBanner', label: 'First Post As Banner' },
    { control: 'switch', field: 'showImage', label: 'Show Image' },
    { control: 'switch', field: 'showExcerpt', label: 'Show Excerpt' },
    { control: 'switch', field: 'showCategory', label: 'Show Category' },
  ],
};

export const PostListPage = ({ settings }: { settings: BlogSettings }) => (
  <EditorPage title="Post List Settings" preview={<PostListPreview settings={settings} />}>
    <Tabs
      tabs={Object.entries(panels).map(([label, panel]) => ({
        label,
        content: <PanelRows panel={panel} record={settings} />,
      }))}
    >
      <TabBar isScrollable />
      <TabPager />
    </Tabs>
  </EditorPage>
);
