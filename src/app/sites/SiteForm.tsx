import { type FormEvent, type ReactNode, useState } from 'react';
import { flushSync } from 'react-dom';
import logo from '../../../assets/images/logo.png';
import { ValidationError } from '../../api/ValidationError';
import { Button } from '../../toolkit/controls/Button';
import { Page } from '../../toolkit/navigation/Page';
import { useToasts } from '../../toolkit/overlays/useToasts';
import './SiteForm.css';

type Values = Record<string, string>;

export interface SiteFormProps<Entered extends Values> {
  title: string;
  /** The initial value of each field. */
  entered: Entered;
  submitLabel: string;
  /** Text below the submit button. */
  note?: string;
  /** Returns whether the page has closed. Problems in a thrown `ValidationError` are shown below their fields. */
  onSubmit(entered: Entered): Promise<boolean>;
  /** Draws the fields. `field` returns the props for the text field with this name. */
  children(field: (name: keyof Entered & string) => FieldProps): ReactNode;
}

interface FieldProps {
  name: string;
  value: string;
  error?: string;
  onChange(value: string): void;
}

/** The form for connecting a site and for logging in to it. */
export function SiteForm<Entered extends Values>(props: SiteFormProps<Entered>) {
  const { title, submitLabel, note, onSubmit, children } = props;
  const toasts = useToasts();
  const [entered, setEntered] = useState(props.entered);
  const [problems, setProblems] = useState<Values>({});
  const [isBusy, setBusy] = useState(false);

  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    if (isBusy) return;
    const form = event.currentTarget;
    toasts.dismissResults();
    setProblems({});
    setBusy(true);
    let isDone = false;
    try {
      isDone = await onSubmit(entered);
    } catch (error) {
      if (!(error instanceof ValidationError)) throw error;
      flushSync(() => setProblems(error.problems));
      form.querySelector<HTMLInputElement>('[aria-invalid]')?.focus();
    } finally {
      // After a success the form stays busy, so that a double click doesn't submit it twice.
      if (!isDone) setBusy(false);
    }
  };
  const field = (name: keyof Entered & string): FieldProps => ({
    name,
    value: entered[name]!,
    error: problems[name],
    onChange: (value) => {
      // Password managers fill several fields before React redraws, so each change builds on the latest state.
      setEntered((now) => ({ ...now, [name]: value }));
      setProblems((now) => ({ ...now, [name]: '' }));
    },
  });

  return (
    <Page title={title}>
      <form noValidate className="site-form" onSubmit={submit}>
        <img src={logo} alt="vantaro" />
        {children(field)}
        <Button type="submit" isDisabled={isBusy}>
          {submitLabel}
        </Button>
        {note && <p>{note}</p>}
      </form>
    </Page>
  );
}
