import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { BottomButton } from '../../../editor_kit/BottomButton';
import { type Block, block } from '../../../model/block';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { RadioGroup } from '../../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../../toolkit/controls/RadioTile';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { BlockEditorContext, type OpenBlockEditor, useBlockEditor } from '../../preview/BlockEditorContext';
import { BlockView } from '../../preview/BlockView';
import './PresetChooser.css';

interface PresetChooserProps {
  title: string;
  presets: readonly Block[];
  /** Gives the selected preset a different look at random. */
  shuffle?: (preset: Block) => void;
  /** Whether a tap on a preset opens the settings of what it hit. */
  isEditable?: boolean;
}

/** Closes with a copy of the chosen preset, because the preset itself may be chosen again. */
export const PresetChooser = observer(function PresetChooser(props: PresetChooserProps) {
  const { title, presets, shuffle, isEditable = false } = props;
  const { close } = useViews();
  const [selected, setSelected] = useState(0);
  const openSettings = useBlockEditor();
  const preset = presets[selected]!;
  const toasts = useToasts();
  // The chosen preset is copied, so “Undo” would no longer change what the owner sees.
  useEffect(() => () => toasts.dismissActions(), [toasts]);
  /** Also selects the tapped preset: an owner who changes a preset wants to use it. */
  const edit: OpenBlockEditor = (tapped, _views, touched) => {
    setSelected(presets.indexOf(tapped));
    openSettings?.(tapped, touched);
  };
  return (
    <Page
      title={title}
      actions={shuffle && <IconButton label="Shuffle" icon={editorIcon('shuffle')} onPress={() => shuffle(preset)} />}
      bottomBar={<BottomButton label="SELECT" onPress={() => close(block.copy(preset))} />}
    >
      <RadioGroup label="Presets" value={String(selected)} onChange={(index) => setSelected(Number(index))}>
        <div className="presets">
          {presets.map((each, index) => (
            <div key={index}>
              <BlockEditorContext value={isEditable ? edit : null}>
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
