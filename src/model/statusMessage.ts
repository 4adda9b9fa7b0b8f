/** What the server work of the moment has to say, shown at the bottom of the screen. */
export interface StatusMessage {
  /** False hides the message that is shown. */
  visible: boolean;
  /** False for an error. */
  normal: boolean;
  /** May hold HTML, which is shown as plain text. */
  text: string;
  /** Adds a spinner. */
  busy: boolean;
  /** In milliseconds. */
  duration: number;
  /** The site refused what only its users may do. */
  needsLogin?: boolean;
  /** The app lacks other changes, too, which can be saved from here. */
  offersRest?: boolean;
}

export const working = (text: string): StatusMessage => ({
  visible: true,
  normal: true,
  text,
  busy: true,
  duration: 30_000,
});

export const finished: StatusMessage = { visible: false, normal: true, text: '', busy: false, duration: 4000 };

export const failed = (text: string): StatusMessage => ({
  visible: true,
  normal: false,
  text,
  busy: false,
  duration: 4000,
});

export const succeeded = (text: string): StatusMessage => ({ ...failed(text), normal: true });

/** Who reads "Published" takes it for all that they have changed, so that it names what the app doesn't have yet. */
export function saved(text: string, missing: readonly string[]): StatusMessage {
  if (missing.length === 0) return succeeded(text);
  const named = missing.slice(0, missing.length > 4 ? 3 : 4).join(', ');
  const rest = missing.length > 4 ? ` and ${missing.length - 3} more` : '';
  return { ...succeeded(`${text}. Not on your site yet: ${named}${rest}`), offersRest: true };
}
