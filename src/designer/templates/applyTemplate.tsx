import { runInAction } from 'mobx';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Block } from '../../model/block';
import type { Design } from '../../model/documents/Design';
import type { BlockTemplate } from '../../model/templates';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { linkToCategories, ownCopies, renewSales } from './ownCopies';

/** What becomes of a template of blocks that the owner wants. */
export interface TemplateUse {
  /** The blocks that make way for its own. */
  blocksIn(design: Design): Block[];
  /** Said of them afterwards. */
  outcome: string;
  /** Its banners and texts lead to categories of this shop; otherwise where the template says. */
  linksToCategories?: boolean;
  /** An opened template stays open: what it looks like is what the page looks like now. */
  staysOpen?: boolean;
}

export interface ApplyButtonProps {
  template: BlockTemplate;
  use: TemplateUse;
}

/** Gives whether the owner agreed. */
function useApply({ template, use }: ApplyButtonProps) {
  const app = useApp();
  const { open } = useViews();
  const messages = useMessages();
  return async (): Promise<boolean> => {
    const question = <ConfirmDialog title="Apply Template.">Would you like to apply this template?</ConfirmDialog>;
    if (!(await open<boolean>(question))) return false;
    const { design, bootstrap } = app.model;
    const own = ownCopies(template.blocks, app);
    renewSales(own);
    if (use.linksToCategories) linkToCategories(own, bootstrap.categories);
    const blocks = use.blocksIn(design);
    const replaced = runInAction(() => blocks.splice(0, blocks.length, ...own));
    const undo = () => {
      runInAction(() => blocks.splice(0, blocks.length, ...replaced));
      messages.dismiss();
    };
    messages.show({ text: use.outcome, action: { label: 'Undo', onPress: undo } });
    return true;
  };
}

/** Under a template in its list, which closes then. */
export function UseButton(props: ApplyButtonProps) {
  const { close } = useViews();
  const apply = useApply(props);
  return (
    <Button
      kind="text"
      aria-label={`USE ${props.template.name}`}
      onPress={async () => {
        if (await apply()) close();
      }}
    >
      USE
    </Button>
  );
}

/** In the bar of an opened template. */
export function ApplyButton(props: ApplyButtonProps) {
  const { close } = useViews();
  const apply = useApply(props);
  return (
    <Button
      kind="tonal"
      icon={editorIcon('check')}
      onPress={async () => {
        if ((await apply()) && !props.use.staysOpen) close();
      }}
    >
      Apply
    </Button>
  );
}
