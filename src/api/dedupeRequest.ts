const pending = new WeakMap<object, Promise<unknown>>();

/** Calls with the same `what` share one request while it is under way: a menu may lead to ten pages of one list. */
export function dedupeRequest<Answer>(what: object, ask: () => Promise<Answer>): Promise<Answer> {
  const asked = pending.get(what) ?? ask().finally(() => pending.delete(what));
  pending.set(what, asked);
  return asked as Promise<Answer>;
}
