import { observer } from 'mobx-react-lite';
import { LongTextField } from '../../../editor_kit/LongTextField';
import { PanelRows } from '../../../editor_kit/PanelRows';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { useViews } from '../../../toolkit/navigation/useViews';
import { heading } from '../../preview/BlockEditorContext';
import { BlockPage } from '../BlockPage';
import { isSampleText } from '../kinds/sampleTexts';
import { titleRows } from '../settings/sharedRows';

interface ChildTitleFieldProps {
  block: Block;
  child: MenuItem;
}

/**
 * A title that customers don't see. Owners who want to write a headline look for it here, so a button leads to the title
 * of the block, which is shown.
 */
export const ChildTitleField = observer(function ChildTitleField({ block, child }: ChildTitleFieldProps) {
  const { open } = useViews();
  const openHeadline = () =>
    void open(
      <BlockPage title="Headline" block={block} part={heading}>
        <PanelRows panel={titleRows(block)} record={block} />
      </BlockPage>,
    );
  return (
    <LongTextField
      label="Title"
      note="Not shown. Write a headline instead"
      value={child.title}
      onChange={(title) => {
        child.title = title;
      }}
      isSampleText={isSampleText}
      action={{ label: 'Headline', do: openHeadline }}
    />
  );
});
