import { currentSite } from '../../model/currentSite';
import type { MediaItem } from '../../model/mediaListing';
import type { Views } from '../../toolkit/navigation/useViews';
import { pickOne } from './ListPickerPage';
import { addressOf, media, serverImages } from './pickerKinds';

/**
 * Lets the owner pick one of the shop's pictures or films and gives its address: from the server's folders on OpenCart,
 * from the media library elsewhere. Gives nothing when the owner goes back. In the folders `onMark` is told of each that
 * is marked, for what keeps it also on the way back.
 */
export async function pickPicture(
  views: Views,
  current: string,
  onMark?: (address: string) => void,
): Promise<string | undefined> {
  if (currentSite.site.type !== 'opencart') return (await pickOne(views, media, current))?.source_url || undefined;
  const mark = (image: MediaItem) => {
    const address = addressOf(image);
    if (address) onMark?.(address);
  };
  const image = await pickOne(views, serverImages(), current, mark);
  return image && addressOf(image);
}
