import type { Post } from '../../../model/storeData';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import './CaptionedPicture.css';
import { PostTitle } from './PostTexts';

/** A post's picture, with its title over the lower edge. */
export const CaptionedPicture = ({ post }: { post: Post }) => (
  <div className="captioned-picture">
    <NetworkImage address={post.image} />
    <div className="captioned-picture-caption">
      <PostTitle post={post} />
    </div>
  </div>
);
