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
