/*
 * Builds the containment group: sheets, cards, dialogs and a divider. Modal samples are passed as
 * elements to open from useViews, and the dialogs close themselves through the same hook. The
 * sheet that is not modal works differently: it is always rendered, and a local flag tells it
 * whether to be open. Both sheets show the same strip of actions.
 */
import { useState } from 'react';
import { type EditorIconName, editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../../toolkit/controls/Button';
import { Card } from '../../../toolkit/controls/Card';
import { Divider } from '../../../toolkit/controls/Divider';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { TileStrip } from '../../../toolkit/layouts/TileStrip';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { BottomPanel } from '../../../toolkit/overlays/BottomPanel';
import { Dialog } from '../../../toolkit/overlays/Dialog';
import { PageSheet } from '../../../toolkit/overlays/PageSheet';
import { Samples } from '../../../toolkit/samples/Samples';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import './m3DemoContainmentGroup.css';

/**
 * Each pair holds the visible label and the icon's name. The type admits only names the icon
 * catalogue knows, so a misspelt one fails to compile.
 */
const actions: readonly [label: string, icon: EditorIconName][] = [
  ['Share', 'share_outlined'],
  ['Add to', 'add'],
  ['Trash', 'delete_outline'],
  ['Archive', 'archive_outlined'],
  ['Settings', 'settings_outlined'],
  ['Favorite', 'favorite_border'],
];

/**
 * The element is shared by both sheets, and React mounts it separately in each. The caption shows
 * the label to the eye, so the button's tooltip is off, and aria-hidden keeps the label from being
 * read out twice.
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

/**
 * The modal sheet is opened anew with each press, whereas the other button toggles one sheet that
 * stays in this component's tree.
 */
function M3BottomSheets() {
  const { open } = useViews();
  // Three places depend on this flag: the button's wording, the toggle and the sheet. The sheet
  // can also ask to be closed, and onClose then sets the flag to false, so the next press opens it
  // again.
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

/**
 * Adding an entry here adds a card: the key becomes its text, the value its kind and React key.
 */
const kinds = { Elevated: 'elevated', Filled: 'filled', Outlined: 'outlined' } as const;

const M3Cards = () => (
  <div className="m3-cards">
    {Object.entries(kinds).map(([name, kind]) => (
      <Card key={kind} kind={kind}>
        <IconButton label="More" icon={editorIcon('more_vert')} />
        {name}
      </Card>
    ))}
  </div>
);

/**
 * Okay and Dismiss differ in look only, since both call close with no result. The arrow functions
 * keep the press event from being passed to close as an argument.
 */
function BasicDialog() {
  const { close } = useViews();
  const actions = (
    <>
      <Button kind="text" onPress={() => close()}>
        Okay
      </Button>
      <Button onPress={() => close()}>Dismiss</Button>
    </>
  );
  return (
    <Dialog title="What is a dialog?" actions={actions}>
      A dialog is a type of modal window that appears in front of app content to provide critical information, or prompt
      for a decision to be made.
    </Dialog>
  );
}

/**
 * The close button sits among the page's actions. The class name ties the page to its styles, and
 * the browser test finds the app bar through it.
 */
function FullScreenDialog() {
  const { close } = useViews();
  const actions = (
    <Button kind="text" onPress={() => close()}>
      Close
    </Button>
  );
  return <Page title="Full-screen dialog" className="m3-full-screen-dialog" actions={actions} isDialog />;
}

/**
 * The dialogs are created on the press, so each opening starts from a fresh element.
 */
function M3Dialogs() {
  const { open } = useViews();
  return (
    <Samples>
      <Button kind="text" onPress={() => open(<BasicDialog />)}>
        <strong>Show dialog</strong>
      </Button>
      <Button kind="text" onPress={() => open(<FullScreenDialog />)}>
        <strong>Show full-screen dialog</strong>
      </Button>
    </Samples>
  );
}

/**
 * The order of this list is the order of the samples in the group.
 */
export const m3DemoContainmentGroup: M3DemoComponentGroup = {
  title: 'Containment',
  samples: [
    {
      title: 'Bottom sheet',
      explanation: 'Use showModalBottomSheet<T> or showBottomSheet<T>',
      content: <M3BottomSheets />,
    },
    { title: 'Cards', explanation: 'Use Card', content: <M3Cards /> },
    {
      title: 'Dialog',
      explanation: 'Use showDialog with Dialog.fullscreen, AlertDialog, or SimpleDialog',
      content: <M3Dialogs />,
    },
    { title: 'Dividers', explanation: 'Use Divider or VerticalDivider', content: <Divider /> },
  ],
};
