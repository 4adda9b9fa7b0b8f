// @vitest-environment happy-dom
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { App } from '../../../api/App';
import { AppContext } from '../../../app_context/useApp';
import { AppModel } from '../../../model/AppModel';
import { block, blockTypes } from '../../../model/block';
import { loadPreviews } from '../../preview/previewFamilies';
import { LayoutPicture } from './LayoutPicture';

test.each(blockTypes)('a shop that has nothing yet sees what %s looks like', async (type) => {
  await loadPreviews([block.make({ blockType: type })]);
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model: new AppModel() } as App}>
      <LayoutPicture type={type} />
    </AppContext>,
  );
  expect(document.querySelector('.layout-picture > div')!.innerHTML).not.toBe('');
  expect(document.querySelector('video, iframe')).toBeNull();
});
