import { observer } from 'mobx-react-lite';
import type { Block } from '../../../model/block';
import type { Post } from '../../../model/storeData';
import { BlockCard } from '../frame/BlockCard';
import { ShopPicture } from '../frame/ShopPicture';
import { CaptionedPicture } from './CaptionedPicture';
import './PostCard.css';
import { PostExcerpt, PostTitle } from './PostTexts';

interface Measures {
  pictureHeight: number;
  titleLines: number;
  /** The size of a picture that contains the title. Without a width, it is as wide as the card. */
  captioned: { width?: number; height: number };
}

/** The sizes of posts that stand below each other (`list`) or side by side (`strip`). */
const places = {
  list: ({ childHeight, style }: Block): Measures => ({
    pictureHeight: childHeight,
    titleLines: style === 'STYLE1' ? 2 : 1,
    captioned: { height: childHeight },
  }),
  strip: ({ childWidth, childHeight, blockPadding }: Block): Measures => ({
    pictureHeight: 160,
    titleLines: 2,
    captioned: { width: childWidth, height: childHeight - blockPadding.top - blockPadding.bottom },
  }),
};

interface PostCardProps {
  block: Block;
  post: Post;
  place: keyof typeof places;
}

/** A post with its title below the picture or, in style 2, on it. */
export const PostCard = observer(function PostCard({ block, post, place }: PostCardProps) {
  const { pictureHeight, titleLines, captioned } = places[place](block);
  if (block.style === 'STYLE2') {
    return (
      <BlockCard block={block} height={captioned.height} style={{ width: captioned.width, maxWidth: '100%' }}>
        <CaptionedPicture post={post} />
      </BlockCard>
    );
  }
  return (
    <div className="post-card" data-place={place}>
      <BlockCard block={block} height={pictureHeight}>
        <ShopPicture address={post.image} />
      </BlockCard>
      <div className="post-card-texts">
        <PostTitle post={post} lines={titleLines} />
        {block.showExcerpt && (
          <div className="post-card-excerpt">
            <PostExcerpt post={post} />
          </div>
        )}
      </div>
    </div>
  );
});
