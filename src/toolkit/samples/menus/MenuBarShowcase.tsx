import type { KeyboardEvent } from 'react';
import { useViews } from '../../navigation/useViews';
import { AboutDialog } from '../../overlays/AboutDialog';
import { MenuBar } from '../../overlays/MenuBar';
import { letterOf } from '../../overlays/useAltKeys';
import { useToasts } from '../../overlays/useToasts';
import { SampleHeading } from '../SampleHeading';
import type { WithHeading } from '../Samples';
import { viewTree } from './viewTree';

function logViews(event: KeyboardEvent) {
  const { ctrlKey, shiftKey, altKey, metaKey, currentTarget } = event;
  if (!ctrlKey || shiftKey || altKey || metaKey || letterOf(event) !== 't') return;
  event.preventDefault();
  console.debug(viewTree(currentTarget.ownerDocument.body));
}

/** While the menu bar has the focus, Control+T writes the names of all views to the console. */
export function MenuBarShowcase({ showHeading }: WithHeading) {
  const { open } = useViews();
  const toasts = useToasts();
  const entry = (label: string, mnemonic: string, text = `${label}!`) => ({
    label,
    mnemonic,
    onPress: () => toasts.show({ text }),
  });
  const about = () => open(<AboutDialog name="MenuBar Demo" version="1.0.0" />);
  const menus = [
    {
      label: 'File',
      mnemonic: 'f',
      entries: [
        { label: 'About', mnemonic: 'a', onPress: about },
        { label: 'File', entries: [entry('Save now', 's', 'Saved!'), entry('Load now', 'l', 'Load!')] },
        entry('Quit', 'q'),
      ],
    },
    // "Style" has the letter T, because Alt+S already belongs to the sample of a context menu.
    { label: 'Style', mnemonic: 't', entries: [entry('Bold', 'b'), entry('Italic', 'i'), entry('Underline', 'u')] },
    {
      label: 'View',
      mnemonic: 'v',
      entries: [{ label: 'Disabled item', mnemonic: 'd', isDisabled: true }, entry('Minify', 'n')],
    },
  ];
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: handles keys that are pressed in the menu bar inside
    <div onKeyDown={logViews}>
      {showHeading && (
        <SampleHeading title="MenuBar">
          The new M3 menus can stand in a MenuBar, as SubmenuButtons with their MenuItemButtons, and in a MenuAnchor
          anywhere else.
        </SampleHeading>
      )}
      <MenuBar label="Sample" menus={menus} />
    </div>
  );
}
