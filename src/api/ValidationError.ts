/** What is wrong in a form, by the name of the field. The form shows each problem at its field. */
export class ValidationError extends Error {
  constructor(readonly problems: Record<string, string>) {
    super(Object.values(problems).join(' '));
    this.name = 'ValidationError';
  }
}
