import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { PageRow } from '../../../editor_kit/Panel';
import type { AppSettings } from '../../../model/appSettings';
import { PostListPage } from './PostListPage';

export const postListRow: PageRow<AppSettings> = {
  control: 'page',
  label: 'Post List Settings',
  icon: editorIcon('article_outlined'),
  value: () => 'How the posts of your blog look',
  open: ({ postsItemSettings }, { open }) => open(<PostListPage settings={postsItemSettings} />),
};
