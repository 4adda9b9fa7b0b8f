import { observer } from 'mobx-react-lite';
import type { Post } from '../../../model/storeData';
import { htmlToPlainText } from '../../../platform/htmlToPlainText';
import { ClampedText } from '../../../toolkit/content/ClampedText';

const titleStyle = (size: 'medium' | 'large') => ({
  font: `var(--title-${size})`,
  letterSpacing: `var(--title-${size}-spacing)`,
});
const excerptStyle = {
  color: 'var(--body-small-color)',
  font: 'var(--body-medium)',
  letterSpacing: 'var(--body-medium-spacing)',
};

interface PostTitleProps {
  post: Post;
  lines?: number;
  isLarge?: boolean;
}

export const PostTitle = observer(function PostTitle({ post, lines = 2, isLarge }: PostTitleProps) {
  return (
    <ClampedText lines={lines} style={titleStyle(isLarge ? 'large' : 'medium')}>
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
