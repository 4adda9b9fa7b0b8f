import { observer } from 'mobx-react-lite';
import type { Post } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';

const titleStyle = { font: 'var(--title-medium)', letterSpacing: 'var(--title-medium-spacing)' };
const excerptStyle = {
  color: 'var(--body-small-color)',
  font: 'var(--body-medium)',
  letterSpacing: 'var(--body-medium-spacing)',
};

export const PostTitle = observer(function PostTitle({ post, lines = 2 }: { post: Post; lines?: number }) {
  return (
    <ClampedText lines={lines} style={titleStyle}>
      {htmlToPlainText(post.title)}
    </ClampedText>
  );
});

export const PostExcerpt = observer(function PostExcerpt({ post }: { post: Post }) {
  return (
    <ClampedText lines={3} style={excerptStyle}>
      {htmlToPlainText(post.excerpt)}
    </ClampedText>
  );
});
