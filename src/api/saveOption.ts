import type { Json } from '../model/json';
import { failed } from '../model/statusMessage';
import type { App } from './App';
import { withProgress } from './withProgress';

/** Replaces one part of the design on the site. False when the site didn't take it; the owner has been told. */
export async function saveOption({ model, api }: App, option: string, data: Json): Promise<boolean> {
  if (!model.designLoaded) {
    model.statusSubject.send(failed('Nothing was saved: the design of this site hasn’t loaded yet.'));
    return false;
  }
  const answer = await withProgress(model, 'Updating', () => api.saveOption(option, data));
  return answer !== undefined;
}
