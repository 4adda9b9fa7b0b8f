import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { contains } from '../../editor_kit/pickers/contains';

interface Words {
  label?: string;
  help?: string;
  value?: unknown;
  rows?: readonly Words[];
  shows?: readonly Words[];
}

/** All texts of a row and of the page that the row opens. */
const wordsOf = ({ label, help, rows = [], shows = [] }: Words): string =>
  [label, help, ...[...rows, ...shows].map(wordsOf)].join(' ');

function speaksOf<Edited>(row: PanelRow<Edited>, record: Edited, text: string) {
  const value = 'value' in row && typeof row.value === 'function' ? row.value(record) : '';
  return contains([wordsOf(row as Words), value].join(' '), text);
}

export const isShown = <Edited>({ when }: PanelRow<Edited>, record: Edited) => !when || when(record);

/**
 * Shows only rows that contain the text, or whose heading does. The others are hidden rather than removed, so that no
 * half-typed value gets lost.
 */
export const findRows = <Edited>(panels: Record<string, Panel<Edited>>, text: string): Panel<Edited> =>
  Object.entries(panels).map(([label, panel]) => {
    const rows: Panel<Edited> = contains(label, text)
      ? panel
      : panel.map((row) => ({ ...row, when: (record) => isShown(row, record) && speaksOf(row, record, text) }));
    return { control: 'group', label, rows, when: (record) => rows.some((row) => isShown(row, record)) };
  });
