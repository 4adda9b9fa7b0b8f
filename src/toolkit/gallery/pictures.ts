import { test as base, type Page } from '@playwright/test';

/** All tests of a worker share one page, because loading the components takes longer than a test. */
export const test = base.extend<object, { gallery: Page }>({
  gallery: [
    async ({ browser }, use, { project }) => {
      const page = await browser.newPage({ baseURL: project.use.baseURL, viewport: { width: 420, height: 1500 } });
      await use(page);
      await page.close();
    },
    { scope: 'worker' },
  ],
});

/**
 * The states normal, hovered and pressed, as attributes and pseudo-classes that a test sets on all controls at once.
 */
export const touches = [
  { attributes: [], classes: [] },
  { attributes: ['data-hovered'], classes: ['hover'] },
  {
    attributes: ['data-hovered', 'data-pressed'],
    classes: ['hover', 'active', 'focus', 'focus-within', 'focus-visible'],
  },
];

export async function touchAll(page: Page, { attributes, classes }: (typeof touches)[number]): Promise<void> {
  await page.locator('.ink').evaluateAll((controls, wanted) => {
    for (const control of controls)
      for (const name of ['data-hovered', 'data-pressed']) control.toggleAttribute(name, wanted.includes(name));
  }, attributes as string[]);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('DOM.enable');
  await devtools.send('CSS.enable');
  const { root } = await devtools.send('DOM.getDocument');
  const selector = '.field-frame, .field-frame input, .slider input';
  const { nodeIds } = await devtools.send('DOM.querySelectorAll', { nodeId: root.nodeId, selector });
  for (const nodeId of nodeIds) {
    await devtools.send('CSS.forcePseudoState', { nodeId, forcedPseudoClasses: classes });
  }
}

export const picture = async (page: Page) => (await page.screenshot({ animations: 'disabled' })).toString('base64');
