import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { useViews } from '../../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../../toolkit/overlays/ConfirmDialog';

/** Asks the owner before it calls `onDelete`. */
export function DeleteBlockButton({ onDelete }: { onDelete(): void }) {
  const { open } = useViews();
  const askToDelete = async () => {
    const isAgreed = await open<boolean>(
      <ConfirmDialog title="Delete Block.">Would you like to delete this block?</ConfirmDialog>,
    );
    if (isAgreed) onDelete();
  };
  return <IconButton label="Delete" icon={editorIcon('delete')} onPress={askToDelete} />;
}
