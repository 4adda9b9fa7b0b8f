import { newMenuItem } from '../../../model/menuItem';
import { sampleYouTubeId, videos, youTubeVideos } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { roomAround } from './newContent';

const sampleClip = 'https://interactive-examples.mdn.mozilla.net/media/cc0-videos/flower.mp4';

const player = (video: string, childHeight: number) => () => ({
  childHeight,
  blockPadding: roomAround(),
  mainAxisSpacing: 10,
  children: [newMenuItem({ image: video })],
});

export const videoKinds = kindsOf(
  { group: 'Video Layout', children: videos },
  {
    videoList: { fresh: player(sampleClip, 250) },
    videoListWithController: { fresh: player(sampleClip, 250) },
    youTubeVideo: {
      platforms: ['woocommerce', 'odoo', 'wordPressBlog'],
      fresh: player(sampleYouTubeId, 210),
      children: youTubeVideos,
    },
  },
);
