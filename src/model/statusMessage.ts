import type { Resolution } from './documents/mergeVersions';

/** A short message at the bottom of the screen, mostly about a request to the site. */
export interface StatusMessage {
  /** The message. HTML in it is shown as plain text. Without any, the message about work under way goes. */
  text: string;
  kind?: 'error' | 'work';
  /** Adds a "Login" button, and is called after the login. */
  afterLogin?: () => unknown;
  /** Adds a "Save all" button, because other changes aren't on the site yet. */
  offersRest?: boolean;
  /** Adds a "Load anew" button, because a page didn't load. The message goes once one opens. */
  offersReload?: boolean;
  /** Adds an "Undo" button. */
  undo?: () => void;
}

export const succeeded = (text: string): StatusMessage => ({ text });
export const failed = (text: string): StatusMessage => ({ text, kind: 'error' });
export const working = (text: string): StatusMessage => ({ text, kind: 'work' });
export const finished: StatusMessage = { text: '' };

/** Names things as in a sentence. Browsers take long to make their first formatter, so the start does without one. */
export const inSentence = (things: Iterable<string>): string => new Intl.ListFormat('en').format(things);

/** Tells what came of a question, because of which either the owner's or another person's work was dropped. */
export const chosen = (resolution: Resolution, contested: readonly string[], undo: () => void): StatusMessage => ({
  ...succeeded(`${resolution === 'own' ? 'Your' : 'The newer'} version of ${inSentence(new Set(contested))} stays`),
  undo,
});

/** Names a few things, and says how many more there are. */
export const firstOf = (things: readonly string[]): string =>
  things.length > 4 ? `${things.slice(0, 3).join(', ')} and ${things.length - 3} more` : things.join(', ');

/** The message after a save. It names all other unsaved changes, because owners take "Published" to mean everything. */
export function saved(text: string, missing: readonly string[]): StatusMessage {
  if (missing.length === 0) return succeeded(text);
  return { ...succeeded(`${text}. Not on your site yet: ${firstOf(missing)}`), offersRest: true };
}
