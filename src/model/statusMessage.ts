import type { Resolution } from './documents/mergeVersions';

/** A short message at the bottom of the screen, mostly about a request to the site. */
export interface StatusMessage {
  /** False hides the current message. */
  visible: boolean;
  isError: boolean;
  /** The message. HTML in it is shown as plain text. */
  text: string;
  /** Shows a spinner beside the message. */
  busy: boolean;
  /** How long the message stays, in milliseconds. */
  duration: number;
  /** Adds a "Login" button, because the site refused a request without a login. */
  needsLogin?: boolean;
  /** Adds a "Save all" button, because other changes aren't on the site yet. */
  offersRest?: boolean;
  /** Adds an "Undo" button. */
  undo?: () => void;
}

export const working = (text: string): StatusMessage => ({
  visible: true,
  isError: false,
  text,
  busy: true,
  duration: 30_000,
});

export const finished: StatusMessage = { visible: false, isError: false, text: '', busy: false, duration: 4000 };

export const failed = (text: string): StatusMessage => ({
  visible: true,
  isError: true,
  text,
  busy: false,
  duration: 4000,
});

export const succeeded = (text: string): StatusMessage => ({ ...failed(text), isError: false });

const names = new Intl.ListFormat('en');

/** Tells what came of a question, because of which either the owner's or another person's work was dropped. */
export const chosen = (resolution: Resolution, contested: readonly string[], undo: () => void): StatusMessage => ({
  ...succeeded(`${resolution === 'own' ? 'Your' : 'The newer'} version of ${names.format(new Set(contested))} stays`),
  undo,
});

/** The message after a save. It names all other unsaved changes, because owners take "Published" to mean everything. */
export function saved(text: string, missing: readonly string[], choice?: StatusMessage): StatusMessage {
  if (choice) return { ...choice, text: `${saved(text, missing).text}. ${choice.text}` };
  if (missing.length === 0) return succeeded(text);
  const named = missing.slice(0, missing.length > 4 ? 3 : 4).join(', ');
  const rest = missing.length > 4 ? ` and ${missing.length - 3} more` : '';
  return { ...succeeded(`${text}. Not on your site yet: ${named}${rest}`), offersRest: true };
}
