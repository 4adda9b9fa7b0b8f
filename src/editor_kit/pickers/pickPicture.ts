import { currentSite } from '../../model/currentSite';
import type { Views } from '../../toolkit/navigation/useViews';
import { pickOne } from './ListPickerPage';
import { addressOf, media, serverImages } from './pickerKinds';

/**
 * Lets the owner pick one of the shop's pictures and gives its address: from the server's folders on OpenCart, from the
 * media library elsewhere. Gives nothing when the owner goes back.
 */
export async function pickPicture(views: Views, current: string): Promise<string | undefined> {
  if (currentSite.site.type === 'opencart') {
    const image = await pickOne(views, serverImages(), current);
    return image && addressOf(image);
  }
  return (await pickOne(views, media, current))?.source_url || undefined;
}
