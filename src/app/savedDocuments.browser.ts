import type { Page } from '@playwright/test';
import { expect, test } from '../../demo_shop/browserTest';
import { press, waitForTransition } from '../toolkit/gallery/finger';

/** How a test edits one document through the screens. Each function starts and ends on the first screen. */
interface Edited {
  option: string;
  button: string;
  /** Runs `work` on the page that has the document's save button. */
  visit(page: Page, work: () => Promise<void>): Promise<void>;
  /** Gives this title to a block or menu group in the document. */
  change(page: Page, title: string, index?: number): Promise<void>;
  expectTitle(page: Page, title: string): Promise<void>;
}

/** Presses the last "Back" button: a wide window shows several pages side by side, the newest one last. */
async function back(page: Page) {
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await waitForTransition(page);
}

const homePage: Edited = {
  option: 'lumeno_blocks',
  button: 'Publish',
  async visit(page, work) {
    await press(page, 'Home');
    await work();
  },
  async change(page, title, index = 1) {
    await press(page, 'Home');
    const block = page.locator('.block-place').nth(index);
    await block.click({ position: { x: 40, y: 20 } });
    await page.getByRole('tab', { name: 'Title' }).click();
    await page.getByRole('textbox', { name: 'Title' }).fill(title);
    await back(page);
  },
  async expectTitle(page, title) {
    await press(page, 'Home');
    await expect(page.locator('.block-place').nth(1)).toContainText(title);
  },
};

const sideMenu: Edited = {
  option: 'lumeno_settings',
  button: 'Save',
  async visit(page, work) {
    // The tab and the tile on its page are both called "Settings".
    const settings = page.getByRole('button', { name: 'Settings', exact: true });
    await settings.first().click();
    await settings.nth(1).click();
    await waitForTransition(page);
    await work();
    await back(page);
  },
  change: (page, title) =>
    sideMenu.visit(page, async () => {
      await press(page, 'Menu');
      await page.getByRole('button', { name: /^Menu Groups/ }).click();
      await press(page, 'Add');
      await page.getByLabel('Enter Group Title').fill(title);
      await press(page, 'ADD');
      await waitForTransition(page);
      for (const _page of ['its items', 'all groups', 'the menu']) await back(page);
    }),
  expectTitle: (page, title) =>
    sideMenu.visit(page, async () => {
      await press(page, 'Menu');
      await expect(page.getByText(new RegExp(`, ${title}$`))).toBeVisible();
      await back(page);
    }),
};

const documents = [homePage, sideMenu];
const firstTitles = new Map([
  [homePage, 'Shop by room'],
  [sideMenu, 'Help'],
]);

const question = (page: Page) => page.getByRole('dialog', { name: 'Which version stays?' });

async function start(page: Page) {
  await page.goto('/');
  await expect(page.locator('.block-place').first()).toBeVisible();
}

const save = (page: Page, { visit, button }: Edited) =>
  visit(page, async () => {
    // Waits for the site's answer, because the message about it may have to wait for other toasts.
    const answer = page.waitForResponse((response) => !!response.request().postData()?.includes('save_options'));
    await press(page, button);
    expect((await answer).ok()).toBe(true);
    await expect(page.getByRole('button', { name: button }).getByRole('progressbar')).toBeHidden();
    await expect(question(page)).toBeHidden();
  });

async function logIn(page: Page, name: string) {
  await press(page, 'Login');
  await page.getByLabel('Username').fill(name);
  await page.getByLabel('Password', { exact: true }).fill('demo');
  await page.keyboard.press('Enter');
}

/** Waits until this browser has stored drafts of exactly this many documents that contain the text. */
const expectKept = (page: Page, text: string, documents: number) =>
  expect
    .poll(async () => {
      const kept = await page.evaluate(async () => {
        const answerTo = <Answer>(request: IDBRequest<Answer>) =>
          new Promise<Answer>((done) => request.addEventListener('success', () => done(request.result)));
        const database = await answerTo(indexedDB.open('unsaved'));
        const all = await answerTo(database.transaction('changes').objectStore('changes').getAll());
        database.close();
        return all.map((changes) => JSON.stringify(changes));
      });
      return kept.filter((changes) => changes.includes(text)).length;
    })
    .toBe(documents);

type Shop = { saved(option: string): Promise<unknown> };
const savedText = async (shop: Shop, { option }: Edited) => JSON.stringify(await shop.saved(option));

test('what an ended tab had changed comes back, and can be saved or discarded', async ({ page, context, shop }) => {
  test.slow();
  await start(page);
  for (const document of documents) await document.change(page, 'Mine');
  await expectKept(page, 'Mine', 2);
  const devtools = await context.newCDPSession(page);
  devtools.send('Page.crash').catch(() => {});

  const next = await context.newPage();
  await start(next);
  const note = next.getByText('Your changes are back').filter({ visible: true }).last();
  for (const document of documents) {
    await document.expectTitle(next, 'Mine');
    await document.visit(next, () => expect(note).toBeVisible());
    await save(next, document);
    expect(await savedText(shop, document)).toContain('Mine');
  }
  await homePage.visit(next, () => expect(note).toBeHidden());

  for (const document of documents) await document.change(next, 'Other');
  await next.reload();
  await press(next, 'Discard');
  await expectKept(next, '', 0);
  await press(next, 'Undo');
  await expectKept(next, 'Other', 2);
  for (const document of documents) await document.expectTitle(next, 'Other');
  await homePage.visit(next, () => press(next, 'Discard'));
  for (const document of documents) await document.expectTitle(next, 'Mine');
  await expectKept(next, '', 0);
});

test('an older window replaces nothing: it shows what is newer, or asks where both have changed the same', async ({
  page,
  context,
  shop,
}) => {
  const { change, expectTitle, visit, button } = homePage;
  const [idle, busy] = [await context.newPage(), await context.newPage()];
  for (const each of [page, idle, busy]) await start(each);
  const choose = async (page: Page, choice: string) => {
    await press(page, button);
    await expect(question(page)).toContainText('has changed “');
    await question(page).getByRole('button', { name: choice }).click();
    await expect(question(page)).toBeHidden();
  };
  // Browsers draw only the window in front.
  await page.bringToFront();
  await change(page, 'Newest');
  await save(page, homePage);
  await change(page, 'Older');

  await idle.bringToFront();
  await visit(idle, () => press(idle, button));
  await expectTitle(idle, 'Newest');
  expect(await savedText(shop, homePage)).toContain('Newest');

  await busy.bringToFront();
  await change(busy, 'Mine');
  await visit(busy, () => choose(busy, 'Keep mine'));
  await expect.poll(() => savedText(shop, homePage)).toContain('Mine');

  await page.bringToFront();
  await visit(page, () => choose(page, 'Take the newer one'));
  await expectTitle(page, 'Mine');
  expect(await savedText(shop, homePage)).toContain('Mine');
  await press(page, 'Undo');
  await expectTitle(page, 'Older');
});

for (const [first, shown] of [
  ['is open', 'Shop by room'],
  ['sleeps', 'Half'],
] as const)
  test(`while a window with changes ${first}, a second one shows “${shown}”, and leaves nothing behind`, async ({
    page,
    context,
  }) => {
    await start(page);
    await homePage.change(page, 'Half');
    await expectKept(page, 'Half', 1);
    const debugging = await context.newCDPSession(page);
    if (first === 'sleeps') {
      await debugging.send('Debugger.enable');
      await debugging.send('Debugger.pause');
    }
    const second = await context.newPage();
    await start(second);
    await expect(second.locator('.block-place').nth(1)).toContainText(shown);
    await second.close();
    await debugging.send('Debugger.disable');
    await page.bringToFront();
    await homePage.change(page, 'Whole');
    await save(page, homePage);
    await start(page);
    await homePage.expectTitle(page, 'Whole');
    await expect(page.getByText('Your changes are back')).toBeHidden();
  });

test('two owners, each with a program of their own, keep what each has switched on and added to the menu', async ({
  page,
  colleague,
  shop,
}) => {
  const switchOn = (page: Page, name: string) =>
    sideMenu.visit(page, async () => {
      await page.getByRole('button', { name: 'Settings', exact: true }).last().click();
      await page.getByRole('switch', { name }).click();
      await back(page);
    });
  for (const each of [page, colleague]) await start(each);
  for (const [each, name, group] of [
    [colleague, 'Wallet', 'Theirs'],
    [page, 'Refer and Earn', 'Mine'],
  ] as const) {
    await switchOn(each, name);
    await sideMenu.change(each, group);
  }
  for (const each of [colleague, page]) await save(each, sideMenu);
  expect(await shop.saved(sideMenu.option)).toMatchObject({ wallet: true, referAndEarn: true });
  expect(await savedText(shop, sideMenu)).toMatch(/Theirs.*Mine/);
});

test('two owners who publish in the same moment both find their changes in the app', async ({
  page,
  colleague,
  shop,
}) => {
  for (const each of [page, colleague]) await start(each);
  await homePage.change(page, 'Mine');
  await homePage.change(colleague, 'Theirs', 3);
  await shop.injectFaults({ save_options: 'slow' });
  for (const each of [page, colleague]) await press(each, 'Publish');
  // Both messages are shown at the same time, and only for a moment.
  await Promise.all([page, colleague].map((each) => expect(each.getByText('Published')).toBeVisible()));
  await expect.poll(() => savedText(shop, homePage)).toMatch(/Mine.*Theirs/);
});

test('an editor that is opened again says so where its newest version doesn’t load', async ({ page, shop }) => {
  await start(page);
  await press(page, 'Settings');
  const open = async () => {
    await press(page, 'Pages');
    await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeVisible();
  };
  await open();
  await back(page);
  await shop.injectFaults({ pages: 'error' });
  await open();
  const note = page.getByText('This may be an older version');
  await expect(note).toBeVisible();
  await shop.injectFaults({});
  await press(page, 'Try again');
  await expect(note).toBeHidden();
});

test('a second save during a slow first one arrives last', async ({ page, shop }) => {
  await start(page);
  let saves = 0;
  page.on('response', (response) => {
    if (response.request().postData()?.includes('save_options')) saves++;
  });
  for (const document of documents) {
    saves = 0;
    await document.change(page, 'First');
    await shop.injectFaults({ save_options: 'late' });
    await document.visit(page, () => press(page, document.button));
    await document.change(page, 'Second');
    await shop.injectFaults({});
    await document.visit(page, () => press(page, document.button));
    await expect.poll(() => saves).toBe(2);
    expect(await savedText(shop, document)).toContain('Second');
  }
});

test('what is open during a login stays the document’s own', async ({ page, shop }) => {
  const logOutElsewhere = () => page.request.post('/api/sessions/end', { data: { address: shop.address } });
  await start(page);
  await logOutElsewhere();
  await press(page, 'Publish');
  await page
    .locator('.block-place')
    .nth(1)
    .click({ position: { x: 40, y: 20 } });
  await logIn(page, 'demo');
  await page.getByRole('tab', { name: 'Title' }).click();
  await page.getByRole('textbox', { name: 'Title' }).fill('After the login');
  await back(page);
  await save(page, homePage);
  expect(await savedText(shop, homePage)).toContain('After the login');

  await sideMenu.visit(page, async () => {
    await logOutElsewhere();
    await press(page, 'Save');
    await press(page, 'Menu');
    await logIn(page, 'demo');
    await waitForTransition(page);
    await page.getByRole('switch', { name: 'Enable Menu' }).click();
    await back(page);
    await press(page, 'Save');
    await expect(page.getByRole('status').getByText('Saved')).toBeVisible();
  });
  expect(await savedText(shop, sideMenu)).toContain('"drawer":true');
});

test('a vendor who logs in after the owner saves a design of their own, and the owner’s changes wait', async ({
  page,
  shop,
}) => {
  await start(page);
  for (const document of documents) await document.change(page, 'The owner’s');
  const changeUser = async (name: string) => {
    await page.getByRole('button', { name: 'Settings', exact: true }).first().click();
    await press(page, 'Logout');
    await press(page, 'Yes');
    await logIn(page, name);
    await expect(page.getByRole('button', { name: 'Logout' })).toBeVisible();
  };
  await changeUser('vendor');
  for (const document of documents) {
    const before = await savedText(shop, document);
    await document.expectTitle(page, firstTitles.get(document)!);
    await save(page, document);
    const own = { ...document, option: `${document.option}&vendor_app=21` };
    expect(await savedText(shop, own)).toContain(firstTitles.get(document));
    expect(await savedText(shop, document)).toBe(before);
  }
  await changeUser('demo');
  for (const document of documents) await document.expectTitle(page, 'The owner’s');
});

test('a refusal under the status of success isn’t taken for one', async ({ page, shop }) => {
  await start(page);
  for (const document of documents) {
    await document.change(page, 'Mine');
    await shop.injectFaults({ save_options: 'false' });
    await document.visit(page, async () => {
      await press(page, document.button);
      await expect(page.getByText('The site didn’t take the')).toBeVisible();
    });
    await shop.injectFaults({});
    await save(page, document);
    expect(await savedText(shop, document)).toContain('Mine');
  }
});

test('a day’s work in one window brings not one question', async ({ page, shop }) => {
  test.slow();
  await page.addLocatorHandler(question(page), () => expect(question(page)).toBeHidden({ timeout: 1 }));
  const saveTheme = async () => {
    await press(page, 'Theme');
    await press(page, 'Save');
    await expect(page.getByText('Theme Updated')).toBeVisible();
  };
  await start(page);
  await homePage.change(page, 'Morning');
  await save(page, homePage);
  await save(page, homePage);
  await homePage.change(page, 'Before the coffee');
  await saveTheme();
  await sideMenu.change(page, 'Coffee');
  await save(page, sideMenu);

  await page.request.post('/api/sessions/end', { data: { address: shop.address } });
  await homePage.change(page, 'Noon');
  await homePage.visit(page, () => press(page, 'Publish'));
  await logIn(page, 'demo');
  await save(page, homePage);
  await shop.injectFaults({ save_options: 'error' });
  await homePage.change(page, 'Afternoon');
  await homePage.visit(page, () => press(page, 'Publish'));
  await expect(page.getByText('(500)')).toBeVisible();
  await shop.injectFaults({});

  await page.reload();
  await homePage.expectTitle(page, 'Afternoon');
  await save(page, homePage);
  await sideMenu.change(page, 'Tea');
  await save(page, sideMenu);
  await saveTheme();
  await page.getByRole('button', { name: 'Settings', exact: true }).first().click();
  await press(page, 'Logout');
  await press(page, 'Yes');
  await logIn(page, 'demo');
  await homePage.change(page, 'Evening');
  await save(page, homePage);
  expect(await savedText(shop, homePage)).toContain('Evening');
  expect(await savedText(shop, sideMenu)).toMatch(/Coffee.*Tea/);
});

test('changes are back where a browser has emptied its storage meanwhile, as an iPhone does after a week', async ({
  page,
}) => {
  await page.goto('/');
  await homePage.change(page, 'Unpublished');
  const kept = page.waitForResponse((answer) => answer.url().endsWith('/api/drafts'));
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await kept;
  // The application would keep the database open, so the test leaves it before deleting the storage.
  await page.goto('/icon.png');
  await page.evaluate(async () => {
    localStorage.clear();
    for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name!);
  });
  await page.goto('/');
  await expect(page.getByText('Your changes are back')).toBeVisible();
  await homePage.expectTitle(page, 'Unpublished');
});
