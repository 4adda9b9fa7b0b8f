import { useApp } from '../../app_context/useApp';
import type { Block } from '../../model/block';
import { linksOfBlocks } from '../../model/designLinks';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import type { Origin } from './fitLinks';
import { hasSamplePictures, ownCopies } from './ownCopies';
import { useConfirmDesign } from './useConfirmDesign';

export interface WithBlocks extends Origin {
  blocks: readonly Block[];
}

interface Question {
  title: string;
  text: string;
  /** Parts of the template's preview that this shop doesn't get, in the plural, such as "tabs". */
  leftOut?: readonly string[];
}

/** Asks whether the owner wants a template, and returns copies of its blocks that suit this shop. */
export function useOwnBlocks() {
  const app = useApp();
  const isWanted = useConfirmDesign();
  return async (template: WithBlocks, { title, text, leftOut = [] }: Question) => {
    const blocks = ownCopies(template.blocks, app);
    const pictures = hasSamplePictures(template.blocks, app) ? ['sample pictures'] : [];
    const missing = [...leftOut, ...pictures].join(' and ');
    const question = (
      <ConfirmDialog title={title}>
        {text}
        {missing && ` Its ${missing} don’t come along.`}
      </ConfirmDialog>
    );
    const wanted = await isWanted(question, linksOfBlocks(blocks), template);
    return wanted && { ...wanted, blocks };
  };
}
