import type { App } from './App';

/** A login or another shop brings new `shopData`, for which nothing is known yet. */
let answers = new WeakMap<object, Record<string, Promise<unknown>>>();

export const forgetAnswers = () => {
  answers = new WeakMap();
};
// Whoever leaves the window may change the shop meanwhile. A window that opened in the background was never left.
for (const event of ['blur', 'focus']) globalThis.window?.addEventListener(event, forgetAnswers);

/** Asks once for what several views need within a minute, such as all tags on the way to one. Failures aren't kept. */
export function dedupeRequest<Answer>({ model }: App, what: string, ask: () => Promise<Answer>, duration = 60_000) {
  const known = answers.get(model.shopData) ?? {};
  answers.set(model.shopData, known);
  if (!known[what]) {
    const forget = () => delete known[what];
    known[what] = ask();
    known[what].catch(forget);
    if (Number.isFinite(duration)) setTimeout(forget, duration);
  }
  return known[what] as Promise<Answer>;
}
