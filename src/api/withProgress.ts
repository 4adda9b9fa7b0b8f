import type { AppModel } from '../model/AppModel';
import { failed, finished, working } from '../model/statusMessage';
import { needsLogin } from './UnexpectedAnswer';
import { ValidationError } from './ValidationError';

export const problemText = (error: unknown) => (error instanceof Error && error.message) || 'Something went wrong.';

/** Tells the owner why something has failed. If that needs a login, offers one, after which `retry` is called. */
export const tellProblem = (model: AppModel, error: unknown, retry: () => unknown, words = problemText(error)) =>
  model.statusSubject.send({ ...failed(words), afterLogin: needsLogin(error) ? retry : undefined });

/**
 * Tells the owner that work is under way. If it fails, tells why and gives undefined, but leaves a `ValidationError` to
 * the form. If it needs a login, the message offers one, and `retry` is called after it.
 */
export function withProgress<Result>(
  model: AppModel,
  text: string,
  work: () => Promise<Result>,
  retry: () => unknown = () => {},
): Promise<Result | undefined> {
  const { statusSubject } = model;
  statusSubject.send(working(text));
  return work()
    .finally(() => statusSubject.send(finished))
    .catch((error) => {
      if (error instanceof ValidationError) throw error;
      const isUnwanted = error instanceof DOMException && error.name === 'AbortError';
      const isGuest = needsLogin(error) && (model.shopData.user.id === 0 || error.code === 'not_logged_in');
      // Whoever sees a design without being logged in was refused because they want to save it.
      const words = isGuest && model.design.homePage.isLoaded ? 'Log in to publish' : problemText(error);
      if (!isUnwanted) tellProblem(model, error, retry, words);
      return undefined;
    });
}
