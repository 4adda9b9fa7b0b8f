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

interface PictureTitleFieldProps {
  block: Block;
  child: MenuItem;
}

/**
 * The title of a picture or video. Owners who want to write a headline look for it here, so a button leads to the title
 * of the block, which customers see.
 */
export const PictureTitleField = observer(function PictureTitleField({ block, child }: PictureTitleFieldProps) {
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
