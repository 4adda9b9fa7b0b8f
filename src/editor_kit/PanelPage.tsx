import { useRef, useState } from 'react';
import { useViews } from '../toolkit/navigation/useViews';
import { EditorPage, type EditorPageProps } from './EditorPage';
import { CheckedContext } from './LabelledTextField';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';
import { SaveButtonBar } from './SaveButtonBar';

export interface PanelPageProps<Edited> extends Omit<EditorPageProps, 'children'> {
  panel: Panel<Edited>;
  record: Edited;
  /** A button that closes the page with the record, once no text is missing that is required. */
  accept?: string;
}

/** The rows of a panel on a page of their own. */
export function PanelPage<Edited extends object>({ panel, record, accept, ...page }: PanelPageProps<Edited>) {
  const { close } = useViews();
  const [isChecked, setChecked] = useState(false);
  const rows = useRef<HTMLDivElement>(null);
  const tryToClose = () => {
    const fields = [...rows.current!.querySelectorAll<HTMLInputElement>('[aria-required]')];
    const missing = fields.find(({ value }) => value === '');
    setChecked(true);
    if (missing) missing.focus();
    else close(record);
  };
  return (
    <EditorPage {...page} bottomBar={accept && <SaveButtonBar label={accept} onSave={tryToClose} />}>
      <CheckedContext value={isChecked}>
        <div ref={rows}>
          <PanelRows panel={panel} record={record} />
        </div>
      </CheckedContext>
    </EditorPage>
  );
}
