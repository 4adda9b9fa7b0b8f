import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { lightColorsRow } from '../../../editor_kit/lightColorsRow';
import { useCloseWhenGone } from '../../../editor_kit/lists/useCloseWhenGone';
import { useDeleteWithUndo } from '../../../editor_kit/lists/useDeleteWithUndo';
import type { PageRow, Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { Notice } from '../../../toolkit/content/Notice';
import { useViews } from '../../../toolkit/navigation/useViews';
import { nameOfBlock } from '../../preview/nameOfBlock';
import { childrenRows } from '../children/childrenRows';
import { blockKinds } from '../kinds/blockKinds';
import { BlockPanelsPage } from './BlockPanelsPage';
import { ColorPaletteStrip } from './ColorPaletteStrip';
import { DeleteBlockButton } from './DeleteBlockButton';
import { ManualBlockEditor, type ManualBlockEditorProps } from './ManualBlockEditor';
import { colors, elevation, horizontal, margin, padding, sizes, status, titleRows } from './sharedRows';

const nothingToSet: Panel<Block> = [
  {
    control: 'custom',
    draw: () => <Notice icon={editorIcon('palette_outlined')} title="Nothing to set here" />,
  },
];

function panelsOf(
  block: Block,
  enterManually: (tab: ManualBlockEditorProps['tab']) => PageRow<Block>,
): Record<string, Panel<Block>> {
  const { children, content = [], style = nothingToSet } = block.blockType ? blockKinds[block.blockType] : {};
  return {
    Color: [lightColorsRow, ...colors, { control: 'custom', draw: (block) => <ColorPaletteStrip block={block} /> }],
    Title: titleRows(block),
    Padding: [...padding('slider'), enterManually('Padding')],
    Margin: [...margin('slider'), enterManually('Margin')],
    Dimension: [
      ...sizes('slider', 1000),
      horizontal,
      { control: 'slider', field: 'crossAxisCount', label: 'Cross Axis Count', min: 1, max: 10, isWhole: true },
      { control: 'slider', field: 'childAspectRatio', label: 'Child Aspect Ratio', min: 0.1, max: 5, step: 0.1 },
      ...elevation('slider'),
      enterManually('Dimension'),
    ],
    Settings: [...status, ...(children ? childrenRows('Children', children) : []), ...content],
    Style: style,
  };
}

/** The tab that was open last. The next block opens with it, for owners who change the same thing in many blocks. */
let lastTab = 'Settings';

export interface BlockSettingsEditorProps {
  block: Block;
  /** The list of the page that contains the block. Blocks outside a list, such as presets, can't be deleted. */
  blocks: Block[];
  /** The part of the block that the owner tapped. */
  touched?: object;
}

/** Edits all settings of a block beside its preview. Each change is applied at once. */
export function BlockSettingsEditor({ block, blocks, touched }: BlockSettingsEditorProps) {
  const views = useViews();
  const remove = useDeleteWithUndo(blocks, nameOfBlock);
  useCloseWhenGone(blocks, block);
  const actions = blocks.includes(block) && <DeleteBlockButton onDelete={() => remove(block)} />;
  const enterManually = (tab: ManualBlockEditorProps['tab']): PageRow<Block> => ({
    control: 'page',
    label: 'Enter Manually',
    open: () => views.open(<ManualBlockEditor block={block} tab={tab} actions={actions} />),
  });
  const panels = panelsOf(block, enterManually);
  return (
    <BlockPanelsPage
      block={block}
      panels={panels}
      tab={panels[lastTab] === nothingToSet ? 'Settings' : lastTab}
      onTab={(tab) => {
        lastTab = tab;
      }}
      touched={touched}
      actions={actions}
    />
  );
}
