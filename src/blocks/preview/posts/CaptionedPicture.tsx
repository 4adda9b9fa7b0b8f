import type { Post } from '../../../model/storeData';
import { ShopPicture } from '../frame/ShopPicture';
import './CaptionedPicture.css';
import { PostTitle } from './PostTexts';

interface CaptionedPictureProps {
  post: Post;
  /** Whether the title has large letters. */
  isLarge?: boolean;
}

/** The picture of a post, with the title on its lower edge. */
export const CaptionedPicture = ({ post, isLarge }: CaptionedPictureProps) => (
  <div className="captioned-picture">
    <ShopPicture address={post.image} />
    <div className="captioned-picture-caption">
      <PostTitle post={post} isLarge={isLarge} />
    </div>
  </div>
);
