import { useState } from 'react';
import { readPreference, writePreference } from '../../platform/preferences';
import { Note } from '../../toolkit/content/Note';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { openAddSite } from '../sites/openAddSite';
import { TemplatesButton } from './TemplatesButton';

const PREFERENCE = 'welcomed';

/** Explains the demo shop at the first start, until the owner closes the note. */
export function Welcome() {
  const views = useViews();
  const [isShown, setShown] = useState(readPreference(PREFERENCE) === null);
  const close = () => {
    writePreference(PREFERENCE, 'true');
    setShown(false);
  };
  if (!isShown) return null;
  const actions = (
    <>
      <TemplatesButton />
      <Button kind="text" onPress={() => openAddSite(views)}>
        Connect your own shop
      </Button>
    </>
  );
  return (
    <Note title="Your shop as a mobile app" actions={actions} onClose={close}>
      Tap anything to change it, and publish what you like. This is a demo shop: try everything.
    </Note>
  );
}
