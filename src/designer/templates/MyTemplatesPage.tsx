import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { EditorPage } from '../../editor_kit/EditorPage';
import { EntryList } from '../../editor_kit/lists/EntryList';
import { DeleteButton, type EditedList, openEntry } from '../../editor_kit/lists/editEntry';
import { usePhonesOrList } from '../../editor_kit/usePhonesOrList';
import { documentKinds } from '../../model/documents/documentKinds';
import { isUnread, UNREADABLE } from '../../model/record';
import type { BlockTemplate } from '../../model/templates';
import { Notice } from '../../toolkit/content/Notice';
import { FloatingButton } from '../../toolkit/controls/FloatingButton';
import { useViews, useWholeWindow } from '../../toolkit/navigation/useViews';
import { TemplateBlocks } from './BlockTemplatePage';
import { templatesToAdd } from './blockTemplates';
import { MyTemplateButtons } from './MyTemplateButtons';
import { myTemplateList } from './myTemplateList';
import { type ShownKind, TemplateList } from './TemplateList';
import { TemplatesPage } from './TemplatesPage';

export const MyTemplatesPage = observer(function MyTemplatesPage() {
  const { model, services } = useApp();
  const document = model.design.document(documentKinds.myTemplates);
  const list = myTemplateList(model.design);
  const { entries } = list;
  const { isOnPhones, actions } = usePhonesOrList();
  useWholeWindow();
  return (
    <EditorPage
      title="My Templates"
      isNarrow={!isOnPhones}
      document={document}
      actions={actions}
      floatingButton={services.templates && <AddFromOthers />}
    >
      {isOnPhones || entries.length === 0 ? (
        <TemplateList kind={onPhones(list)} list={loadedList(entries)} isOnPhones />
      ) : (
        <EntryList {...list} />
      )}
    </EditorPage>
  );
});

const onPhones = (list: EditedList<BlockTemplate>): ShownKind<BlockTemplate> => ({
  title: 'My Templates',
  purpose: 'Pages that you use again and again. Start with a ready-made one, and change it as you like.',
  preview: (template) =>
    isUnread(template) ? (
      <Notice icon={editorIcon('dashboard_outlined')} title={UNREADABLE} />
    ) : (
      <TemplateBlocks blocks={template.blocks} />
    ),
  button: (template) =>
    isUnread(template) ? (
      <DeleteButton list={list} entry={template} />
    ) : (
      <MyTemplateButtons list={list} template={template} />
    ),
  open: (template, views) => !isUnread(template) && openEntry(views, list, template),
});

/** Wraps an array as a list that has nothing more to load. */
const loadedList = <Item,>(items: readonly Item[]) => ({ items, hasMore: false, loadMore: async () => {} });

function AddFromOthers() {
  const { open, close } = useViews();
  const openTemplates = async () => {
    if (await open<boolean>(<TemplatesPage kind={templatesToAdd} />)) close(true);
  };
  return <FloatingButton label="Blocks" icon={editorIcon('add')} onPress={openTemplates} />;
}
