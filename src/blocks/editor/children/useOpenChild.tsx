import type { Block } from '../../../model/block';
import { useViews } from '../../../toolkit/navigation/useViews';
import { blockKinds } from '../kinds/blockKinds';
import { ChildEditor } from './ChildEditor';

/**
 * Returns a function that opens the tapped part of a block if that is a child, and tells whether it is. `onHeading` is
 * called when the owner then taps the block's heading.
 */
export function useOpenChild(block: Block, onHeading?: () => void) {
  const { open } = useViews();
  return (touched?: object): boolean => {
    const kind = block.blockType && blockKinds[block.blockType].children;
    const child = kind && block.children.find((each) => each === touched);
    if (child) void open(<ChildEditor child={child} block={block} kind={kind} isTouched onHeading={onHeading} />);
    return child !== undefined;
  };
}
