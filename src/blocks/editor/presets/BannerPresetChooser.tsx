import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { SaveButtonBar } from '../../../editor_kit/SaveButtonBar';
import { type Block, block } from '../../../model/block';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { RadioGroup } from '../../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../../toolkit/controls/RadioTile';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BlockEditorContext, useBlockEditor } from '../../preview/BlockEditorContext';
import { BlockView } from '../../preview/BlockView';
import { drawnStyle } from '../../preview/banners/BannerPresets';
import './BannerPresetChooser.css';
import { bannerPresetBlocks } from './bannerPresetBlocks';

/** `await open<Block>(<BannerPresetChooser />)` is a copy of the chosen one, which can be changed like any block. */
export const BannerPresetChooser = observer(function BannerPresetChooser() {
  const { close } = useViews();
  const [selected, setSelected] = useState(0);
  const openSettings = useBlockEditor();
  const preset = bannerPresetBlocks[selected]!;
  const shuffleStyle = () => {
    const { length } = preset.children;
    const current = drawnStyle(preset.style, length);
    const others = ['STYLE1', 'STYLE2', 'STYLE3'].filter(
      (style) => style !== current && style === drawnStyle(style, length),
    );
    preset.style = others[Math.floor(Math.random() * others.length)]!;
  };
  /** Whoever changes one means to have it. */
  const edit = (tapped: Block) => {
    setSelected(bannerPresetBlocks.indexOf(tapped));
    openSettings?.(tapped);
  };
  return (
    <Page
      title="Banner Preset"
      actions={<IconButton label="Shuffle" icon={editorIcon('shuffle')} onPress={shuffleStyle} />}
      bottomBar={<SaveButtonBar label="SELECT" onSave={() => close(block.copy(preset))} />}
    >
      <RadioGroup label="Presets" value={String(selected)} onChange={(index) => setSelected(Number(index))}>
        <div className="banner-presets">
          {bannerPresetBlocks.map((each, index) => (
            <div key={index}>
              <BlockEditorContext value={edit}>
                <BlockView block={each} />
              </BlockEditorContext>
              <RadioTile value={String(index)} title="Select" />
            </div>
          ))}
        </div>
      </RadioGroup>
    </Page>
  );
});
