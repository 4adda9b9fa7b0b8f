import { type FormEvent, useEffect, useRef, useState } from 'react';
import { useViews } from '../toolkit/navigation/useViews';
import { BottomButton } from './BottomButton';
import { EditorPage, type EditorPageProps } from './EditorPage';
import { CheckedContext } from './LabelledTextField';
import type { Panel } from './Panel';
import { PanelRows } from './PanelRows';

export interface PanelPageProps<Edited> extends Omit<EditorPageProps, 'children'> {
  panel: Panel<Edited>;
  record: Edited;
  /** The label of a button that closes the page once all required texts are filled in. */
  submitLabel?: string;
}

const missingTextIn = (rows: HTMLElement) =>
  [...rows.querySelectorAll<HTMLInputElement>('[aria-required]')].find(({ value }) => value === '');

export function PanelPage<Edited extends object>({ panel, record, submitLabel, ...page }: PanelPageProps<Edited>) {
  const { close } = useViews();
  const [isChecked, setChecked] = useState(false);
  const rows = useRef<HTMLFormElement>(null);
  // Focuses a required text that is empty, so that new entries get their name first. While a document loads, there are
  // no rows.
  useEffect(() => (rows.current ? missingTextIn(rows.current)?.focus({ preventScroll: true }) : undefined), []);
  const tryToClose = () => {
    setChecked(true);
    const missing = missingTextIn(rows.current!);
    if (missing) missing.focus();
    else close(record);
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (submitLabel) tryToClose();
  };
  return (
    <EditorPage
      {...page}
      {...(submitLabel && { bottomBar: <BottomButton label={submitLabel} onPress={tryToClose} /> })}
    >
      <CheckedContext value={isChecked}>
        <form ref={rows} noValidate onSubmit={submit}>
          <PanelRows panel={panel} record={record} />
          <input type="submit" hidden />
        </form>
      </CheckedContext>
    </EditorPage>
  );
}
