const PATIENCE = 3000;

/** Rejects if the browser's storage takes too long, since a broken one may never answer. */
export function inTime<Result>(work: Promise<Result>): Promise<Result> {
  const late = new Promise<never>((_, reject) => {
    setTimeout(reject, PATIENCE, new Error('The browser’s storage doesn’t answer.'));
  });
  return Promise.race([work, late]);
}
