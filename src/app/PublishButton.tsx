import { observer } from 'mobx-react-lite';
import { useAppModel } from '../app_context/useApp';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { useSave } from '../editor_kit/documents/useSave';
import { Button } from '../toolkit/controls/Button';
import { ProgressCircle } from '../toolkit/controls/ProgressCircle';

/** Filled while there is something to publish. It can be pressed again while a save is under way. */
export const PublishButton = observer(function PublishButton() {
  const { homePage } = useAppModel().design;
  const save = useSave();
  const isSaving = homePage.saves > 0;
  return (
    <Button
      aria-label="Publish"
      kind={homePage.isChanged ? 'filled' : 'tonal'}
      icon={isSaving ? undefined : editorIcon('publish')}
      onPress={() => save(homePage)}
    >
      {isSaving && <ProgressCircle size={18} thickness={2} color="currentColor" />}
      Publish
    </Button>
  );
});
