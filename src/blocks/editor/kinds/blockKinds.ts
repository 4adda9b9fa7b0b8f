import type { BlockType } from '../../../model/block';
import { adKinds } from './ads';
import type { BlockKind } from './BlockKind';
import { bannerKinds } from './banners';
import { buttonKinds } from './buttons';
import { brandKinds, categoryKinds } from './categories';
import { iconKinds, listTileKinds } from './icons';
import { postKinds } from './posts';
import { productKinds } from './products';
import { storeKinds } from './stores';
import { textKinds } from './texts';
import { videoKinds } from './videos';

/** All types of blocks, in the order of the chooser. */
export const blockKinds: Readonly<Record<BlockType, BlockKind>> = {
  ...bannerKinds,
  ...categoryKinds,
  ...productKinds,
  ...storeKinds,
  ...brandKinds,
  ...postKinds,
  ...textKinds,
  ...videoKinds,
  ...adKinds,
  ...iconKinds,
  ...listTileKinds,
  ...buttonKinds,
};
