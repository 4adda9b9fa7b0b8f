import type { Block } from '../../../model/block';

/** Texts stand as their title does, except on the right. */
export const alignmentOf = ({ headerAlign }: Block) => (headerAlign === 'top_center' ? 'center' : 'start');
