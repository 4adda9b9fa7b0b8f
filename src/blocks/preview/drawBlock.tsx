import { renderToStaticMarkup } from 'react-dom/server';
import type { App } from '../../api/App';
import { AppContext } from '../../app_context/useApp';
import { AppModel } from '../../model/AppModel';
import { block } from '../../model/block';
import type { StoreBootstrap } from '../../model/storeBootstrap';
import { BlockEditorContext } from './BlockEditorContext';
import { BlockView } from './BlockView';
import { loadPreviews } from './previewFamilies';

/** For tests: draws a block into the document with the given data of a shop, and returns the text of the block. */
export async function drawBlock(
  values: Parameters<typeof block.make>[0],
  shop: Partial<StoreBootstrap>,
  editor: 'open' | null = null,
): Promise<string> {
  const model = new AppModel();
  Object.assign(model.shopData, shop);
  const shown = block.make(values);
  await loadPreviews([shown]);
  document.body.innerHTML = renderToStaticMarkup(
    <AppContext value={{ model } as App}>
      <BlockEditorContext value={editor}>
        <BlockView block={shown} />
      </BlockEditorContext>
    </AppContext>,
  );
  // Removes the icons, which are private-use characters of a font.
  return document.body.textContent.replace(/\p{Co}/gu, '');
}
