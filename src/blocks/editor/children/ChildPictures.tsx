import { observer } from 'mobx-react-lite';
import { Button } from 'react-aria-components';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import { swapEntries } from '../../../editor_kit/lists/exchangeEntries';
import { titleOf } from '../../../model/pages';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { MediaPicture } from '../../../toolkit/content/MediaPicture';
import { IconView } from '../../../toolkit/controls/IconView';
import { ReorderTiles } from '../../../toolkit/lists/ReorderTiles';
import { useViews } from '../../../toolkit/navigation/useViews';
import type { BlockChildrenListProps } from './BlockChildrenList';
import { ChildEditor } from './ChildEditor';
import './ChildPictures.css';
import { useAddChildren } from './useAddChildren';

/** Shows a block's children as small tiles. A tap edits a child, a drag moves it, and the last tile adds a new one. */
export const ChildPictures = observer(function ChildPictures({ block, kind }: BlockChildrenListProps) {
  const views = useViews();
  const { children } = block;
  const { add } = useAddChildren({ block, kind });
  return (
    <ReorderTiles
      label="Children"
      items={children}
      onExchange={(position, other) => swapEntries(children, position, other)}
      end={
        <Button aria-label="Add" className="ink child-tile" onPress={add}>
          <IconView icon={editorIcon('add')} />
        </Button>
      }
    >
      {(child) => (
        <Button
          aria-label={titleOf(child)}
          className="ink child-tile"
          onPress={() => views.open(<ChildEditor child={child} block={block} kind={kind} />)}
        >
          {kind.hasIcons ? (
            <span className="child-tile-icon">
              <IconView icon={iconFromName(child.leading)} size={20} />
              <ClampedText lines={2}>{titleOf(child)}</ClampedText>
            </span>
          ) : (
            <MediaPicture
              address={child.image}
              placeholder={
                <span>
                  <ClampedText lines={3}>{htmlToPlainText(child.description) || titleOf(child)}</ClampedText>
                </span>
              }
            />
          )}
        </Button>
      )}
    </ReorderTiles>
  );
});
