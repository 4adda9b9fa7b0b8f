import { useApp } from '../../app_context/useApp';
import type { DesignLink } from '../../model/designLinks';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog, type ConfirmDialogProps } from '../../toolkit/overlays/ConfirmDialog';
import { fitLinks, type Origin } from './fitLinks';

interface Wanted {
  /** Tells the owner which links of the design still lead nowhere; empty if all lead somewhere. */
  note: string;
}

/**
 * Asks whether the owner wants a design, and meanwhile leads its links to places of this shop. Resolves to undefined if
 * the owner declines.
 */
export function useConfirmDesign() {
  const app = useApp();
  const { open } = useViews();
  return async (
    question: ConfirmDialogProps,
    links: readonly DesignLink[],
    origin: Origin,
  ): Promise<Wanted | undefined> => {
    const { design } = app.model;
    const fitting = fitLinks(links, origin, app);
    const isWanted = await open<boolean>(<ConfirmDialog {...question} work={fitting} />, 'over');
    // The owner may have switched to another shop meanwhile.
    return isWanted && design === app.model.design ? { note: aboutUnlinked(await fitting) } : undefined;
  };
}

const MAX_NAMED = 4;

function aboutUnlinked(names: readonly string[]): string {
  if (names.length === 0) return '';
  const more = names.length - MAX_NAMED;
  return `Still without a link: ${names.slice(0, MAX_NAMED).join(', ')}${more > 0 ? ` and ${more} more` : ''}.`;
}
