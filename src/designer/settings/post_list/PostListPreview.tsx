import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { SampleShop } from '../../../blocks/editor/chooser/SampleShop';
import { CaptionedPicture } from '../../../blocks/preview/posts/CaptionedPicture';
import { type BlogSettings, blogSettings } from '../../../model/shopSettings';
import { Surface } from '../../../toolkit/controls/Surface';
import { lengthOf, paddingOf } from '../../../toolkit/layouts/sizes';
import { useOnChange } from '../../../toolkit/layouts/useOnChange';
import { PostCardByStyle } from './PostCardByStyle';

export const PostListPreview = ({ settings }: { settings: BlogSettings }) => (
  <SampleShop>
    <Posts settings={settings} />
  </SampleShop>
);

const Posts = observer(function Posts({ settings }: { settings: BlogSettings }) {
  const { posts } = useAppModel().shopData;
  const { firstPostAsBanner, margin, padding, elevation, borderRadius } = settings;
  const list = useChangedInView(settings);
  return (
    <div ref={list} style={{ display: 'contents' }}>
      {posts.map((post, index) =>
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
      )}
    </div>
  );
});

/** Scrolls to a post that shows the changed setting, since a banner ignores the settings of the other posts. */
function useChangedInView(settings: BlogSettings) {
  const list = useRef<HTMLDivElement>(null);
  const { firstPostAsBanner, ...ofOthers } = blogSettings.write(settings);
  const show = (index: number, block: ScrollLogicalPosition) =>
    list.current!.children[index]?.scrollIntoView({ block, behavior: 'smooth' });
  useOnChange(firstPostAsBanner, () => show(0, 'nearest'));
  // Most settings change a post's texts, which are at its end.
  useOnChange(JSON.stringify(ofOthers), () => show(firstPostAsBanner ? 1 : 0, 'end'));
  return list;
}
