import { loadDocument } from '../api/loadDocument';
import { withProgress } from '../api/withProgress';
import { useApp } from '../app_context/useApp';
import { useSave } from '../editor_kit/documents/useSave';
import { succeeded } from '../model/statusMessage';

/** Returns a function that saves all unsaved documents, each as its own "Save" button would. */
export function useSaveAll() {
  const app = useApp();
  const { model } = app;
  const save = useSave();
  return async function saveAll(): Promise<void> {
    const { design } = model;
    const load = async () => {
      design.detectChanges();
      // Pages are saved with their list.
      const kinds = new Set(design.kindsToSave.map((kind) => kind.list ?? kind));
      const documents = [...kinds].map((kind) => design.document(kind));
      await Promise.all(documents.map((document) => document.isLoaded || loadDocument(app, document)));
      return documents;
    };
    const documents = await withProgress(model, 'Updating', load, saveAll);
    const areSaved = await Promise.all((documents ?? []).map((document) => save(document, saveAll)));
    // Replaces the message about the last saved document.
    if (documents && areSaved.every(Boolean) && model.design.unsavedNames.length === 0)
      model.statusSubject.send(succeeded('Everything is on your site'));
  };
}
