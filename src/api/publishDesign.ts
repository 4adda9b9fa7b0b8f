import { block } from '../model/block';
import { jsonText } from '../model/json';
import { succeeded } from '../model/statusMessage';
import type { App } from './App';
import { saveOption } from './saveOption';

/** Sends the home page to the site, where the shop's app finds it. */
export async function publishDesign(app: App): Promise<boolean> {
  const { published, bootstrap, statusSubject } = app.model;
  const blocks = bootstrap.blocks.map((it) => block.write(it));
  const isSaved = await saveOption(app, 'lumeno_blocks', blocks);
  if (isSaved) {
    published.blocks = jsonText(blocks);
    statusSubject.send(succeeded('Published'));
  }
  return isSaved;
}
