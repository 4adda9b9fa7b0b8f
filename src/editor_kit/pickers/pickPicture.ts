import { currentSite } from '../../model/currentSite';
import type { MediaItem } from '../../model/mediaListing';
import type { Post } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import { pickOne } from './ListPickerPage';
import type { PickerKind } from './PickerKind';
import { addressOf, films, media, serverImages } from './pickerKinds';

/**
 * Lets the owner pick one of the shop's files and gives its address: from the server's folders on OpenCart, from the
 * media library elsewhere. Gives nothing when the owner goes back. In the folders `onMark` is told of each that is
 * marked, for what keeps it also on the way back.
 */
const pickFile =
  (library: PickerKind<Post>) =>
  async (views: Views, current: string, onMark?: (address: string) => void): Promise<string | undefined> => {
    if (currentSite.site.type !== 'opencart') return (await pickOne(views, library, current))?.source_url || undefined;
    const mark = (file: MediaItem) => {
      const address = addressOf(file);
      if (address) onMark?.(address);
    };
    const file = await pickOne(views, serverImages(), current, mark);
    return file && addressOf(file);
  };

export const pickPicture = pickFile(media);
export const pickFilm = pickFile(films);
