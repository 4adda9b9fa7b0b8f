/*
 * Collects the containment samples into one group object, pairing each title and hint with a ready
 * element. The elements are created once, when the module loads, while their state begins only
 * when React mounts them. The divider needs no wrapper of its own.
 */
import { Divider } from '../../../../toolkit/controls/Divider';
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3BottomSheets } from './M3BottomSheets';
import { M3Cards } from './M3Cards';
import { M3Dialogs } from './M3Dialogs';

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
