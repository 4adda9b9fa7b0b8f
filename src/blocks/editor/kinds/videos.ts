import { newMenuItem } from '../../../model/menuItem';
import { sampleYouTubeId, videos, youTubeVideos } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { uniformPadding } from './newContent';

const sampleClip = 'https://interactive-examples.mdn.mozilla.net/media/cc0-videos/flower.mp4';

const player = (video: string, childHeight: number) => () => ({
  childHeight,
  blockPadding: uniformPadding(),
  mainAxisSpacing: 10,
  children: [newMenuItem({ image: video })],
});

export const videoKinds = kindsOf(
  { group: 'Video Layout', children: videos },
  {
    videoList: { initialValues: player(sampleClip, 250) },
    videoListWithController: { initialValues: player(sampleClip, 250) },
    youTubeVideo: {
      platforms: ['woocommerce', 'odoo', 'wordPressBlog'],
      initialValues: player(sampleYouTubeId, 210),
      children: youTubeVideos,
    },
  },
);
