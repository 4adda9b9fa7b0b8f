import { observer } from 'mobx-react-lite';
import { ShopPicture } from '../../../blocks/preview/frame/ShopPicture';
import { CaptionedPicture } from '../../../blocks/preview/posts/CaptionedPicture';
import { PostTitle } from '../../../blocks/preview/posts/PostTexts';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { BlogSettings } from '../../../model/shopSettings';
import type { Post } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';
import { Divider } from '../../../toolkit/controls/Divider';
import { IconView } from '../../../toolkit/controls/IconView';
import './PostCardByStyle.css';

interface PostCardByStyleProps {
  settings: BlogSettings;
  post: Post;
}

/** A blog post in one of four styles. `STYLE4` shows a picture with the post's title, whatever else is switched on. */
export const PostCardByStyle = observer(function PostCardByStyle({ settings, post }: PostCardByStyleProps) {
  const { postItemStyle, showImage, showCategory, showExcerpt } = settings;
  if (postItemStyle === 'STYLE4') return <CaptionedPicture post={post} isLarge />;
  const style = ['STYLE2', 'STYLE3'].includes(postItemStyle) ? postItemStyle : 'STYLE1';
  return (
    <article className="listed-post" data-style={style}>
      <div className="listed-post-head">
        {showImage && post.image && (
          <div className="listed-post-picture">
            <ShopPicture address={post.image} />
          </div>
        )}
        <div className="listed-post-title">
          {showCategory && (
            <div className="listed-post-category">
              <ClampedText lines={3}>{htmlToPlainText(post.category_name)}</ClampedText>
            </div>
          )}
          <PostTitle post={post} isLarge lines={style === 'STYLE1' ? 99 : 3} />
        </div>
      </div>
      {showExcerpt && (
        <div className="listed-post-excerpt">
          <ClampedText lines={4}>{htmlToPlainText(post.excerpt)}</ClampedText>
        </div>
      )}
      {style === 'STYLE1' && (
        <div className="listed-post-actions">
          <IconView icon={editorIcon('cupertino.share')} />
          <IconView icon={editorIcon('cupertino.bookmark')} />
        </div>
      )}
      <Divider height={1} />
    </article>
  );
});
