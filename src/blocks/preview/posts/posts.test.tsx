// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import type { block } from '../../../model/block';
import { post } from '../../../model/storeData';
import { drawBlock } from '../drawBlock';

const posts = [
  post.make({ title: 'Tea &amp; cake', excerpt: '<p>Warm the pot. <a href="/tea">Continue reading</a></p>\n' }),
];

test.each<[Parameters<typeof block.make>[0], string]>([
  [{ blockType: 'postList' }, 'Tea & cake|Warm the pot. Continue reading'],
  [{ blockType: 'postList', style: 'STYLE2' }, 'Tea & cake'],
  [{ blockType: 'postScroll', showExcerpt: false }, 'Tea & cake'],
  [{ blockType: 'postListTile', style: 'STYLE2' }, 'Tea & cake|Warm the pot. Continue reading'],
  [{ blockType: 'postListTile', showExcerpt: false }, 'Tea & cake'],
])('%j says of a post: %s', async (values, expected) => {
  await drawBlock(values, { posts });
  const texts = [...document.querySelectorAll('.clamped-text')].map((text) => text.textContent.trim());
  expect(texts.join('|')).toBe(expected);
});
