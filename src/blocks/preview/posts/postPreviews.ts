export { PostList as postList } from './PostList';
export { PostListTile as postListTile } from './PostListTile';
export { PostScroll as postScroll } from './PostScroll';
