const underWay = new WeakMap<object, Promise<unknown>>();

/** Whoever asks for the same while it is under way shares the answer: a menu may lead to ten pages of one list. */
export function dedupeRequest<Answer>(what: object, ask: () => Promise<Answer>): Promise<Answer> {
  const asked = underWay.get(what) ?? ask().finally(() => underWay.delete(what));
  underWay.set(what, asked);
  return asked as Promise<Answer>;
}
