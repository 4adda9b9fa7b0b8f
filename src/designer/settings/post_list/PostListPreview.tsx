import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../../app_context/useApp';
import { CaptionedPicture } from '../../../blocks/preview/posts/CaptionedPicture';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { BlogSettings } from '../../../model/shopSettings';
import { Notice } from '../../../toolkit/content/Notice';
import { Surface } from '../../../toolkit/controls/Surface';
import { lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { PostCardByStyle } from './PostCardByStyle';

/** The posts of the shop's blog, as the app lists them. */
export const PostListPreview = observer(function PostListPreview({ settings }: { settings: BlogSettings }) {
  const { posts } = useAppModel().bootstrap;
  const { firstPostAsBanner, margin, padding, elevation, borderRadius } = settings;
  if (posts.length === 0) return <Notice icon={editorIcon('article_outlined')} title="The shop has no posts yet" />;
  return posts.map((post, index) =>
    firstPostAsBanner && index === 0 ? (
      <CaptionedPicture key={post.id} post={post} isLarge />
    ) : (
      <div key={post.id} style={{ padding: paddingOf(margin) }}>
        <Surface
          color="var(--card)"
          elevation={lengthOf(elevation)}
          radius={lengthOf(borderRadius)}
          style={{ padding: paddingOf(padding), overflow: 'clip' }}
        >
          <PostCardByStyle settings={settings} post={post} />
        </Surface>
      </div>
    ),
  );
});
