// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { openEveryRow } from '../../editor_kit/openEveryRow';
import { show } from '../../editor_kit/testScreen';
import { AppModel } from '../../model/AppModel';
import { type BlockType, block, newBlock } from '../../model/block';
import { site } from '../../model/site';
import { blockKinds } from './kinds/blockKinds';
import { BlockSettingsEditor } from './settings/BlockSettingsEditor';

/** The rows that were opened already. Many types of blocks share rows, and opening each row once is enough. */
const seen = new Set<string>();

test.each(Object.keys(blockKinds) as BlockType[])(
  'who only looks at the settings of a %s changes nothing',
  async (blockType) => {
    const model = new AppModel();
    // The shop runs Odoo, because there no row opens a page of the shop's own site.
    model.currentSite.site = site.make({ type: 'odoo', name: '', url: 'https://shop.example' });
    const looked = newBlock({ ...blockKinds[blockType].initialValues?.(), blockType });
    const before = block.write(looked);
    await show(<BlockSettingsEditor block={looked} blocks={[looked]} />, { model });
    await openEveryRow(seen, /Icon|Image|Video|Link/);
    expect(block.write(looked)).toEqual(before);
  },
);
