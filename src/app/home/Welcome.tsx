import { useState } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { readPreference, writePreference } from '../../platform/preferences';
import { Button } from '../../toolkit/controls/Button';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useAddSite } from '../sites/useAddSite';
import './Welcome.css';

const PREFERENCE = 'welcomed';

/** Tells who starts for the first time what they see, and how to go on with their own shop. */
export function Welcome() {
  const addSite = useAddSite();
  const [isShown, setShown] = useState(readPreference(PREFERENCE) === null);
  const close = () => {
    writePreference(PREFERENCE, 'true');
    setShown(false);
  };
  if (!isShown) return null;
  return (
    <aside className="welcome">
      <h2>Your shop as a mobile app</h2>
      <IconButton label="Close" icon={editorIcon('close')} iconSize={20} onPress={close} />
      <p>Tap anything to change it, and publish what you like. This is a demo shop: try everything.</p>
      <Button kind="text" onPress={addSite}>
        Connect your own shop
      </Button>
    </aside>
  );
}
