import { editorIcon } from '../../catalogues/icons/editorIcons';
import { type EditedList, editEntry } from '../../editor_kit/lists/editEntry';
import { useDelete } from '../../editor_kit/lists/useDelete';
import type { BlockTemplate } from '../../model/templates';
import { IconButton } from '../../toolkit/controls/IconButton';
import { useViews } from '../../toolkit/navigation/useViews';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { ownAsHomePage } from './blockTemplates';
import { nameOf } from './TemplateKind';
import { UseButton } from './TemplateUse';

export interface MyTemplateButtonsProps {
  /** The owner's templates, among them `template`. */
  list: EditedList<BlockTemplate>;
  template: BlockTemplate;
}

/** Buttons below the phone of one of the owner's templates. Its row in the list offers the same actions. */
export function MyTemplateButtons({ list, template }: MyTemplateButtonsProps) {
  const views = useViews();
  const remove = useDelete(list);
  const menu = usePopupMenu({
    label: nameOf(template),
    entries: [
      { label: 'Edit', onPress: () => void editEntry(views, list, template) },
      { label: 'Delete', onPress: () => void remove(template) },
    ],
  });
  return (
    <>
      <IconButton
        {...menu}
        label={`Actions for ${nameOf(template)}`}
        icon={editorIcon('more_vert')}
        hasTooltip={false}
      />
      <UseButton template={template} use={ownAsHomePage} />
    </>
  );
}
