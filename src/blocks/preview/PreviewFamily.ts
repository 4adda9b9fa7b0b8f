import type { ComponentType } from 'react';
import type { Block } from '../../model/block';
import type { LazyCode } from '../../toolkit/content/LazyCode';

export interface BlockPreviewProps {
  block: Block;
}

/** Previews whose code is loaded together, with the first page that has one of these blocks. */
export type PreviewFamily<Type extends string> = LazyCode<Record<Type, ComponentType<BlockPreviewProps>>>;
