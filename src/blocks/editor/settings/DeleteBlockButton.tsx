import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { usePages } from '../../../toolkit/navigation/usePages';
import { ConfirmDialog } from '../../../toolkit/overlays/ConfirmDialog';

/** Asks first. */
export function DeleteBlockButton({ onDelete }: { onDelete(): void }) {
  const { open } = usePages();
  const askToDelete = async () => {
    const isAgreed = await open<boolean>(
      <ConfirmDialog title="Delete Block.">Would you like to delete this block?</ConfirmDialog>,
    );
    if (isAgreed) onDelete();
  };
  return <IconButton label="Delete" icon={editorIcon('delete')} onPress={askToDelete} />;
}
