export {
  VideoBlockView as videoList,
  VideoBlockView as videoListWithController,
  VideoBlockView as youTubeVideo,
} from './VideoBlockView';
