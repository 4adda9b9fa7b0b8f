import type { App } from '../../api/App';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { Block } from '../../model/block';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { TemplateButton } from './TemplateButton';
import type { Template } from './TemplateKind';
import { useOwnBlocks, type WithBlocks } from './useOwnBlocks';

/** What happens to a template when the owner applies it. */
export interface TemplateUse<Of extends WithBlocks> {
  /** What the owner loses to the template, such as "your home page"; empty if nothing. */
  replaced(template: Of, app: App): string;
  /**
   * Puts the template into the design, with `blocks` as copies made for this shop. Returns a function that undoes this.
   */
  apply(template: Of, blocks: readonly Block[], app: App): () => void;
  /** The message that the owner gets after the template was applied with these `blocks`. */
  outcome(template: Of, blocks: readonly Block[]): string;
  /** Parts of the preview that aren't applied, in the plural, such as "tabs". */
  leftOut?(template: Of, app: App): readonly string[];
  /** Whether the templates are the owner's own, made in this shop. */
  isOwn?: boolean;
}

export interface ApplyButtonProps<Of extends WithBlocks> {
  template: Of;
  use: TemplateUse<Of>;
}

/** Returns a function that asks the owner and, if they agree, applies the template and closes the view with `true`. */
function useApply<Of extends WithBlocks>({ template, use }: ApplyButtonProps<Of>) {
  const app = useApp();
  const toasts = useToasts();
  const { close } = useViews();
  const makeOwn = useOwnBlocks();
  return async () => {
    const { blocks, places } = template;
    const replaced = use.replaced(template, app);
    const own = await makeOwn(
      { blocks, places, isOwn: use.isOwn },
      {
        title: 'Apply Template.',
        text: `Would you like to apply this template?${replaced && ` It replaces ${replaced}.`}`,
        leftOut: use.leftOut?.(template, app),
      },
    );
    if (!own) return;
    const undo = use.apply(template, own.blocks, app);
    const text = `${use.outcome(template, own.blocks)} ${own.note}`.trim();
    toasts.offerUndo(text, undo);
    close(true);
  };
}

/** Applies a template from the list. */
export const UseButton = <Of extends Template & WithBlocks>(props: ApplyButtonProps<Of>) => (
  <TemplateButton word="USE" template={props.template} onPress={useApply(props)} />
);

/** Applies an opened template. */
export const ApplyButton = <Of extends WithBlocks>(props: ApplyButtonProps<Of>) => (
  <Button kind="tonal" icon={editorIcon('check')} onPress={useApply(props)}>
    Apply
  </Button>
);
