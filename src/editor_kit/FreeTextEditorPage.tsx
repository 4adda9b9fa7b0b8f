import { type FormEvent, useState } from 'react';
import { Button } from '../toolkit/controls/Button';
import { TextField, type TextFieldProps } from '../toolkit/controls/TextField';
import { Page } from '../toolkit/navigation/Page';
import { useUnsavedInput, useViews } from '../toolkit/navigation/useViews';
import './FreeTextEditorPage.css';

export interface FreeTextEditorPageProps extends Pick<TextFieldProps, 'isSampleText' | 'isVerbatim'> {
  title?: string;
  initialText?: string;
  /** Called with every change, and with `initialText` when the owner goes back. */
  onChange?: (text: string) => void;
  hint?: string;
  help?: string;
  /** The field grows with its text up to this many lines. With 1, Enter saves. */
  maxLines?: number;
  /** Says what is wrong with a text, which then can't be saved. */
  problemOf?: (text: string) => string | undefined;
}

/** The page closes with the saved text, which may be empty. */
export function FreeTextEditorPage(props: FreeTextEditorPageProps) {
  const { title = 'Text', initialText = '', hint = 'Type your text here', problemOf, onChange, ...field } = props;
  const { close } = useViews();
  const [text, setText] = useState(initialText);
  const [isChecked, setChecked] = useState(false);
  const problem = problemOf?.(text);
  useUnsavedInput(() =>
    text === initialText || problem ? undefined : { result: text, takeBack: onChange && (() => onChange(initialText)) },
  );
  const type = (typed: string) => {
    setText(typed);
    onChange?.(typed);
  };
  const save = (event: FormEvent) => {
    event.preventDefault();
    setChecked(true);
    if (!problem) close(text);
  };
  return (
    <Page isNarrow title={title}>
      <form className="free-text-editor" onSubmit={save}>
        <TextField
          {...field}
          aria-label={title}
          value={text}
          onChange={type}
          hint={hint}
          error={isChecked ? problem : undefined}
          border="outline"
          autoFocus
        />
        <Button type="submit">Save</Button>
      </form>
    </Page>
  );
}
