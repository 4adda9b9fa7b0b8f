const underWay = new WeakMap<object, Promise<unknown>>();

/** Calls with the same `what` share one request while it is under way: a menu may lead to ten pages of one list. */
export function dedupeRequest<Answer>(what: object, ask: () => Promise<Answer>): Promise<Answer> {
  const asked = underWay.get(what) ?? ask().finally(() => underWay.delete(what));
  underWay.set(what, asked);
  return asked as Promise<Answer>;
}
