/*
 * Shows a card with a context menu whose entries can also be reached by Alt and a letter. Menu and
 * keys run the same onPress functions, which note the label as the last selected and then do the
 * entry's own work. The card shows both that label and a message that can be turned on and off.
 */
import { useRef, useState } from 'react';
import { Card } from '../../controls/Card';
import { useViews } from '../../navigation/useViews';
import { AboutDialog } from '../../overlays/AboutDialog';
import { ContextMenu } from '../../overlays/ContextMenu';
import { useAltKeys } from '../../overlays/useAltKeys';
import { SampleHeading } from '../SampleHeading';
import type { WithHeading } from '../Samples';
import './MenuAnchorShowcase.css';

export function MenuAnchorShowcase({ showHeading }: WithHeading) {
  const { open } = useViews();
  const area = useRef<HTMLDivElement>(null);
  const [isMessageShown, setMessageShown] = useState(false);
  const [lastSelected, setLastSelected] = useState<string>();

  // Wraps an action so that the label is recorded first. Without an action, as for the colors,
  // recording is all that happens.
  const entry = (label: string, act?: () => unknown) => ({
    label,
    onPress: () => {
      setLastSelected(label);
      act?.();
    },
  });
  // The label's first letter is the key, so "Show Message" shows "Alt+S".
  const withKey = (label: string, act?: () => unknown) => ({ ...entry(label, act), trailing: `Alt+${label[0]}` });

  const turnMessage = () => setMessageShown((isShown) => !isShown);
  const show = withKey('Show Message', turnMessage);
  const hide = withKey('Hide Message', turnMessage);
  const colors = ['Red', 'Green', 'Blue'].map((color) => withKey(color));
  // First letters must differ, because a later entry would replace an earlier one under the same
  // letter. They are lowercased here: S, H, R, G and B become s, h, r, g and b.
  useAltKeys(
    area,
    Object.fromEntries([show, hide, ...colors].map(({ label, onPress }) => [label[0]!.toLowerCase(), onPress])),
  );

  // Just one of the two message entries is listed, depending on whether the message is shown.
  const entries = [
    entry('About', () => open(<AboutDialog name="MenuAnchor Demo" version="1.0.0" />)),
    { label: 'Disabled item', isDisabled: true },
    isMessageShown ? hide : show,
    { label: 'Color', entries: colors },
  ];
  return (
    <>
      {showHeading && (
        <SampleHeading title="MenuAnchor">The new M3 MenuAnchor used on a Container as a context menu.</SampleHeading>
      )}
      <ContextMenu label="Sample" entries={entries}>
        <Card>
          <div ref={area} className="menu-anchor-showcase">
            <p>Click anywhere on this container to show the MenuAnchor context menu.</p>
            <p>Menu keyboard shortcuts also work.</p>
            <p className="menu-anchor-message">{isMessageShown && 'The new M3 MenuAnchor is cool!'}</p>
            <p>{lastSelected && `Last Selected: ${lastSelected}`}</p>
          </div>
        </Card>
      </ContextMenu>
    </>
  );
}
