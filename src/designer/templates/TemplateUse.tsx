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

/** What becomes of a template that the owner wants. */
export interface TemplateUse<Of extends WithBlocks> {
  /** Puts its blocks, made for this shop, and what else it holds into the design, and gives the way back. */
  apply(template: Of, blocks: readonly Block[], app: App): () => void;
  /** Said of it afterwards. */
  outcome(template: Of): string;
  /** What its preview shows, in the plural, and stays as the shop has it. */
  leftOut?(template: Of, app: App): readonly string[];
  /** An opened template stays open: what it looks like is what the page looks like now. */
  staysOpen?: boolean;
  /** The owner of this shop has kept the templates. */
  isOwn?: boolean;
}

export interface ApplyButtonProps<Of extends WithBlocks> {
  template: Of;
  use: TemplateUse<Of>;
}

/** Gives whether the owner agreed. */
function useApply<Of extends WithBlocks>({ template, use }: ApplyButtonProps<Of>) {
  const app = useApp();
  const toasts = useToasts();
  const makeOwn = useOwnBlocks();
  return async (): Promise<boolean> => {
    const { blocks, places } = template;
    const own = await makeOwn(
      { blocks, places, isOwn: use.isOwn },
      {
        title: 'Apply Template.',
        text: 'Would you like to apply this template?',
        leftOut: use.leftOut?.(template, app),
      },
    );
    if (!own) return false;
    const undo = use.apply(template, own.blocks, app);
    // Once it is saved, nobody is asked to do so again.
    const text = `${use.outcome(template)} ${own.note}`.trim();
    toasts.offerUndo(text, undo, 'saving');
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
