import type { App } from '../../api/App';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { BlockTemplate } from '../../model/templates';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../toolkit/overlays/ConfirmDialog';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { aboutPictures } from './ownCopies';
import { TemplateButton } from './TemplateButton';
import type { Template } from './TemplateKind';

type WithBlocks = Pick<BlockTemplate, 'blocks'>;

/** What becomes of a template that the owner wants. */
export interface TemplateUse<Of extends WithBlocks> {
  /** Puts what it holds into the design, and gives the way back. */
  apply(template: Of, app: App): () => void;
  /** Said of it afterwards. */
  outcome(template: Of): string;
  /** An opened template stays open: what it looks like is what the page looks like now. */
  staysOpen?: boolean;
}

export interface ApplyButtonProps<Of extends WithBlocks> {
  template: Of;
  use: TemplateUse<Of>;
}

/** Gives whether the owner agreed. */
function useApply<Of extends WithBlocks>({ template, use }: ApplyButtonProps<Of>) {
  const app = useApp();
  const { open } = useViews();
  const messages = useMessages();
  return async (): Promise<boolean> => {
    const question = <ConfirmDialog title="Apply Template.">Would you like to apply this template?</ConfirmDialog>;
    if (!(await open<boolean>(question, 'over'))) return false;
    const undo = use.apply(template, app);
    // Once it is saved, nobody is asked to do so again.
    const text = use.outcome(template) + aboutPictures(template.blocks, app);
    messages.offerUndo(text, undo, 'saving');
    return true;
  };
}

/** Under a template in its list, which closes then. */
export function UseButton<Of extends Template & WithBlocks>(props: ApplyButtonProps<Of>) {
  const { close } = useViews();
  const apply = useApply(props);
  return (
    <TemplateButton
      word="USE"
      template={props.template}
      onPress={async () => {
        if (await apply()) close();
      }}
    />
  );
}

/** In the bar of an opened template, which is closed with `true` then. */
export function ApplyButton<Of extends WithBlocks>(props: ApplyButtonProps<Of>) {
  const { close } = useViews();
  const apply = useApply(props);
  return (
    <Button
      kind="tonal"
      icon={editorIcon('check')}
      onPress={async () => {
        if ((await apply()) && !props.use.staysOpen) close(true);
      }}
    >
      Apply
    </Button>
  );
}
