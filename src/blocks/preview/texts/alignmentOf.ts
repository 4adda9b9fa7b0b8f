import type { Block } from '../../../model/block';

/**
 * Texts are centred if the block's title is. Otherwise they start at the edge, even if the title stands on the right.
 */
export const alignmentOf = ({ headerAlign }: Block) => (headerAlign === 'top_center' ? 'center' : 'start');
