import { currentSite } from '../../model/currentSite';
import type { MediaItem } from '../../model/mediaListing';
import type { Post } from '../../model/storeData';
import type { Views } from '../../toolkit/navigation/useViews';
import type { PickerKind } from './PickerKind';
import { pickOne } from './pickEntries';
import { addressOf, hasWordPress, media, serverImages, uploadedVideos } from './pickerKinds';
import { typeAddress } from './typeAddress';

/**
 * Resolves to the address of a picked file, or of a typed one on platforms that list no files. `onMark` reports each
 * file marked in a folder, for fields that keep it even when the owner goes back.
 */
const pickFile =
  (library: PickerKind<Post>) =>
  async (views: Views, current: string, onMark?: (address: string) => void): Promise<string | undefined> => {
    if (!hasWordPress() && currentSite.site.type !== 'opencart') return typeAddress(views, current);
    if (hasWordPress()) return (await pickOne(views, library, current))?.source_url || undefined;
    const mark = (file: MediaItem) => {
      const address = addressOf(file);
      if (address) onMark?.(address);
    };
    const file = await pickOne(views, serverImages(), current, mark);
    return file && addressOf(file);
  };

export const pickPicture = pickFile(media);
export const pickVideo = pickFile(uploadedVideos);
