/*
 * Shows the same strip of actions in two kinds of sheet. The modal one is handed to open from
 * useViews, which takes it from there, so no state is kept for it here. The other is rendered in
 * place and follows a flag that its button and its own closing both change.
 */
import { useState } from 'react';
import { type EditorIconName, editorIcon } from '../../../../catalogues/icons/editorIcons';
import { Button } from '../../../../toolkit/controls/Button';
import { IconButton } from '../../../../toolkit/controls/IconButton';
import { TileStrip } from '../../../../toolkit/layouts/TileStrip';
import { useViews } from '../../../../toolkit/navigation/useViews';
import { BottomPanel } from '../../../../toolkit/overlays/BottomPanel';
import { PageSheet } from '../../../../toolkit/overlays/PageSheet';
import { Samples } from '../../../../toolkit/samples/Samples';
import './M3BottomSheets.css';

const actions: readonly [label: string, icon: EditorIconName][] = [
  ['Share', 'share_outlined'],
  ['Add to', 'add'],
  ['Trash', 'delete_outline'],
  ['Archive', 'archive_outlined'],
  ['Settings', 'settings_outlined'],
  ['Favorite', 'favorite_border'],
];

/**
 * One element serves both sheets. The caption is hidden from screen readers because the button
 * already carries the same label.
 */
const content = (
  <TileStrip items={actions} height={96} tileWidth={64} gap={24}>
    {([label, icon]) => (
      <div className="m3-sheet-action">
        <IconButton label={label} hasTooltip={false} icon={editorIcon(icon)} />
        <span aria-hidden>{label}</span>
      </div>
    )}
  </TileStrip>
);

export function M3BottomSheets() {
  const { open } = useViews();
  // The button's wording is derived from this flag, so onClose has to reset it, or the button
  // would go on saying Hide after the sheet has closed itself.
  const [isOpen, setOpen] = useState(false);
  return (
    <Samples>
      <Button kind="text" onPress={() => open(<BottomPanel label="Modal bottom sheet">{content}</BottomPanel>)}>
        <strong>Show modal bottom sheet</strong>
      </Button>
      <Button kind="text" onPress={() => setOpen(!isOpen)}>
        <strong>{isOpen ? 'Hide' : 'Show'} bottom sheet</strong>
      </Button>
      <PageSheet label="Bottom sheet" isOpen={isOpen} onClose={() => setOpen(false)}>
        {content}
      </PageSheet>
    </Samples>
  );
}
