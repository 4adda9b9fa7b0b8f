import { observer } from 'mobx-react-lite';
import { type ComponentType, useContext, useRef } from 'react';
import type { Block } from '../../../model/block';
import type { MenuItem } from '../../../model/menuItem';
import { lengthOf } from '../../../toolkit/layouts/sizes';
import { TileRows } from '../../../toolkit/layouts/TileRows';
import { StillPictureContext, useInView } from '../../../toolkit/layouts/useInView';
import { isEditedLast, useScrollToEdited } from '../../../toolkit/navigation/edited';
import { useBlockEditor, useReportTouch } from '../BlockEditorContext';
import { BlockFrame } from '../frame/BlockFrame';
import { PlainBlock } from '../PlainBlock';
import type { BlockPreviewProps } from '../PreviewFamily';
import { ControlledVideoItemPlayer, LoopingVideoItemPlayer } from './FilePlayers';
import './VideoBlockView.css';
import { YouTubeItemPlayer, YouTubePicture } from './YouTubeItemPlayer';

export interface ItemPlayerProps {
  /** The child of the block. Its `image` is the address or the ID of the video. */
  item: MenuItem;
}

const players: Record<string, ComponentType<ItemPlayerProps>> = {
  videoList: LoopingVideoItemPlayer,
  youTubeVideo: YouTubeItemPlayer,
};

export const VideoBlockView = observer(function VideoBlockView({ block }: BlockPreviewProps) {
  const { children, blockPadding, mainAxisSpacing: gap } = block;
  if (children.length === 0) return <PlainBlock block={block} />;
  const { left, top, right } = blockPadding;
  return (
    <BlockFrame block={block} headerSides={block.headerAlign === 'none' ? null : undefined}>
      <TileRows items={children} gap={gap} padding={{ left, top, right, bottom: gap }}>
        {(item) => <VideoBox block={block} item={item} />}
      </TileRows>
    </BlockFrame>
  );
});

/** Loads the player only while the box is in view, so that no hidden video runs. */
const VideoBox = observer(function VideoBox({ block, item }: ItemPlayerProps & { block: Block }) {
  const box = useRef<HTMLDivElement>(null);
  const isInView = useInView(box);
  const hasPicture = useContext(StillPictureContext) && block.blockType === 'youTubeVideo';
  const isEdited = useScrollToEdited(isEditedLast(item) ? item : undefined, box);
  const editBlock = useBlockEditor();
  const Player = players[block.blockType ?? ''] ?? ControlledVideoItemPlayer;
  return (
    <div {...useReportTouch(item)}>
      <div
        ref={box}
        className="video-box"
        data-edited={isEdited || undefined}
        style={{ height: lengthOf(block.childHeight) }}
        // The first tap must open the video's settings, so the player takes no taps until they are open.
        inert={editBlock !== undefined && !isEdited}
      >
        {isInView && <Player item={item} />}
        {hasPicture && <YouTubePicture item={item} />}
      </div>
    </div>
  );
});
