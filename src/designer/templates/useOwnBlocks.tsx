import { useApp } from '../../app_context/useApp';
import type { Block } from '../../model/block';
import { linksOfBlocks } from '../../model/designLinks';
import type { Origin } from './fitLinks';
import { aboutOtherBlocks, fittingBlocks } from './fittingBlocks';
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
    const fitting = template.isOwn ? template.blocks : fittingBlocks(template.blocks);
    const blocks = ownCopies(fitting, app);
    const pictures = hasSamplePictures(fitting, app) ? ['sample pictures'] : [];
    const missing = [...leftOut, ...pictures].join(' and ');
    const question = [
      text,
      missing && `Its ${missing} don’t come along.`,
      template.isOwn ? '' : aboutOtherBlocks(template.blocks),
    ];
    const wanted = await isWanted(
      { title, children: question.filter(Boolean).join(' ') },
      linksOfBlocks(blocks),
      template,
    );
    return wanted && { ...wanted, blocks };
  };
}
