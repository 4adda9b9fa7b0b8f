import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { ButtonKind } from '../../controls/Button';
import { FloatingButton } from '../../controls/FloatingButton';
import { IconButton } from '../../controls/IconButton';
import { SegmentedButton } from '../../controls/SegmentedButton';
import { ToggleButton, ToggleButtons } from '../../controls/ToggleButtons';
import { ButtonSamples } from '../../samples/ButtonSamples';

const kinds: readonly ButtonKind[] = ['elevated', 'filled', 'tonal', 'outlined', 'text'];
const days = ['Day', 'Week', 'Month'].map((label) => ({ value: label, label }));

export default function Buttons() {
  const [isLiked, setLiked] = useState(true);
  const [isBold, setBold] = useState(true);
  const [span, setSpan] = useState(['Day']);
  return (
    <>
      {kinds.map((kind) => (
        <div key={kind} className="gallery-samples">
          <ButtonSamples kind={kind} />
        </div>
      ))}
      {(['standard', 'filled', 'tonal', 'outlined'] as const).map((kind) => (
        <div key={kind} className="gallery-samples">
          <IconButton kind={kind} label="Search" icon={editorIcon('search')} />
          <IconButton
            kind={kind}
            label="Like"
            icon={editorIcon('favorite_border')}
            selectedIcon={editorIcon('favorite')}
            isSelected={isLiked}
            onPress={() => setLiked(!isLiked)}
          />
          <IconButton kind={kind} label="Delete" icon={editorIcon('delete')} isDisabled />
        </div>
      ))}
      <div className="gallery-samples">
        {(['small', 'normal', 'large', 'extended'] as const).map((size) => (
          <FloatingButton key={size} size={size} label="Create" icon={editorIcon('edit')} />
        ))}
      </div>
      <div className="gallery-samples">
        <ToggleButtons label="Text style">
          <ToggleButton isSelected={isBold} onChange={setBold}>
            B
          </ToggleButton>
          <ToggleButton tooltip="Italic">I</ToggleButton>
          <ToggleButton isDisabled>U</ToggleButton>
        </ToggleButtons>
      </div>
      <div className="gallery-samples">
        <SegmentedButton label="Time span" segments={days} selected={span} onChange={setSpan} />
        <SegmentedButton label="Time span" segments={days} selected={['Week']} isDisabled />
      </div>
    </>
  );
}
