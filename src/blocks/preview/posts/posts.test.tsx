// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { App } from '../../../api/App';
import { AppContext } from '../../../app_context/useApp';
import { AppModel } from '../../../model/AppModel';
import { block } from '../../../model/block';
import { post } from '../../../model/storeData';
import { BlockView } from '../BlockView';
import { loadPreviews } from '../previewFamilies';

const model = new AppModel();
model.bootstrap.posts = [
  post.make({ title: 'Tea &amp; cake', excerpt: '<p>Warm the pot. <a href="/tea">Continue reading</a></p>\n' }),
];

test.each<[Parameters<typeof block.make>[0], string]>([
  [{ blockType: 'postList' }, 'Tea & cake|Warm the pot. Continue reading'],
  [{ blockType: 'postList', style: 'STYLE2' }, 'Tea & cake'],
  [{ blockType: 'postScroll', showExcerpt: false }, 'Tea & cake'],
  [{ blockType: 'postListTile', style: 'STYLE2' }, 'Tea & cake|Warm the pot. Continue reading'],
  [{ blockType: 'postListTile', showExcerpt: false }, 'Tea & cake'],
])('%j says of a post: %s', async (values, expected) => {
  const shown = block.make(values);
  await loadPreviews([shown]);
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model } as App}>
      <BlockView block={shown} />
    </AppContext>,
  );
  const texts = [...document.querySelectorAll('.clamped-text')].map((text) => text.textContent.trim());
  expect(texts.join('|')).toBe(expected);
});
