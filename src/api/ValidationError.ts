/** What is wrong with what the owner has filled in, by the name of the field. The form says it there. */
export class ValidationError extends Error {
  constructor(readonly problems: Record<string, string>) {
    super(Object.values(problems).join(' '));
    this.name = 'ValidationError';
  }
}
