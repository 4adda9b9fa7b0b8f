import { withProgress } from '../api/withProgress';
import { useApp } from '../app_context/useApp';
import { useSave } from '../editor_kit/documents/useSave';
import { succeeded } from '../model/statusMessage';

/** Brings the app all that it lacks, each document in the way of its own "Save". */
export function useSaveAll() {
  const app = useApp();
  const { model } = app;
  const save = useSave();
  return async () => {
    const documents = await withProgress(model, 'Updating', async () => {
      const { documentsToSave } = await import('../designer/documentsToSave');
      return documentsToSave(app);
    });
    const areSaved = await Promise.all((documents ?? []).map((document) => save(document)));
    // In place of what the last of them says.
    if (documents && areSaved.every(Boolean) && model.design.unsavedNames.length === 0)
      model.statusSubject.send(succeeded('Everything is on your site'));
  };
}
