import { expect, type Page, test } from '@playwright/test';
import { drag, middleOf } from '../gallery/finger';

async function show(page: Page, section: string) {
  await page.goto(`/gallery.html?section=${section}&scope=light3`);
  await page.locator('button, input').first().waitFor();
  // Controls move a little when their fonts arrive.
  await page.evaluate(() => document.fonts.ready);
}

test.describe('with a finger', () => {
  test.use({ hasTouch: true, viewport: { width: 400, height: 1800 } });

  for (const section of ['buttons', 'selection', 'fields', 'chips', 'tiles', 'sliders']) {
    test(`${section}: nothing that can be touched is lower than 48 pixels`, async ({ page }) => {
      await show(page, section);
      const missed = await page.locator('button, input').evaluateAll((controls) => {
        // Where controls stand close together, a press may hit a neighbour, but never the gap between them.
        const isDead = (control: Element, by: number) => {
          const { left, top, width, height } = (control.closest('.field-frame') ?? control).getBoundingClientRect();
          const hit = document.elementFromPoint(left + width / 2, top + height / 2 + by);
          return !hit?.closest('button, input, label, .field-frame');
        };
        return controls
          .filter((control) => control.checkVisibility() && !control.closest('[aria-hidden], [inert], [data-range]'))
          .filter((control) => [-23, 0, 23].some((by) => isDead(control, by)))
          .map((control) => control.outerHTML);
      });
      expect(missed).toEqual([]);
    });
  }

  test('a finger sets a slider along its track or with a tap, and scrolls the page over it', async ({ page }) => {
    await page.setViewportSize({ width: 400, height: 300 });
    await show(page, 'sliders');
    const slider = page.getByRole('slider', { name: 'Slider stepped', exact: true });
    const value = await slider.getAttribute('aria-valuetext');
    const top = async () => (await slider.boundingBox())!.y;
    const middle = await middleOf(slider);
    const before = await top();
    await drag(page, middle, { x: 4, y: -80 });
    await expect.poll(top).toBeLessThan(before);
    await expect(slider).toHaveAttribute('aria-valuetext', value!);
    const finger = await page.context().newCDPSession(page);
    const { x, y } = await middleOf(slider);
    for (const way of [0, 20, 40]) {
      const type = way === 0 ? 'touchStart' : 'touchMove';
      await finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + way, y }] });
    }
    await expect(page.locator('.slider-indicator').first()).toHaveCSS('opacity', '1');
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(page.locator('.slider-indicator').first()).toHaveCSS('opacity', '0');
    await drag(page, await middleOf(slider), { x: 300, y: 4 });
    await expect(slider).toHaveAttribute('aria-valuetext', '30');
    await drag(page, await middleOf(slider), { x: 0, y: 0 }, () => page.waitForTimeout(800));
    await expect(slider).toHaveAttribute('aria-valuetext', '15');
  });

  test('a long touch on a button tells what it does, and does nothing', async ({ page }) => {
    await show(page, 'buttons');
    const toggle = page.getByRole('button', { name: 'Filled tonal', exact: true });
    const finger = await page.context().newCDPSession(page);
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [await middleOf(toggle)] });
    await expect(page.getByRole('tooltip', { name: 'Filled tonal' })).toBeVisible();
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect(toggle).toHaveAttribute('aria-pressed', 'false');
    await toggle.tap();
    await expect(toggle).toHaveAttribute('aria-pressed', 'true');
  });

  test('a finger that scrolls the page asks nothing of the button that it began on', async ({ page }) => {
    await page.setViewportSize({ width: 400, height: 300 });
    await show(page, 'buttons');
    const toggle = page.getByRole('button', { name: 'Filled tonal', exact: true });
    await toggle.scrollIntoViewIfNeeded();
    await drag(page, await middleOf(toggle), { x: 0, y: -90 });
    // Waits longer than the long touch that opens a tooltip.
    await page.waitForTimeout(700);
    await expect(page.getByRole('tooltip')).toHaveCount(0);
  });
});

test('a tooltip waits and stays as long as the theme says', async ({ page }) => {
  await show(page, 'buttons');
  const bubble = page.getByRole('tooltip');
  for (const [waitTime, leaveTime] of [
    [300, 4000],
    [0, 2000],
  ] as const) {
    const tooltip = { waitTime, leaveTime };
    await page.evaluate((detail) => dispatchEvent(new CustomEvent('change-theme', { detail })), { tooltip });
    await page.mouse.move(1, 1);
    await page.getByRole('button', { name: 'Text with tooltip' }).hover();
    await expect(bubble).toHaveCSS('animation-delay', `${waitTime / 1000}s`);
    await expect(bubble).toHaveCSS('opacity', '1');
    await page.mouse.move(1, 1);
    await expect(bubble).toHaveCSS('animation-delay', `${leaveTime / 1000}s`);
    await expect(bubble).toHaveCount(0);
  }
});

test('a row that is a button leaves the button inside it alone', async ({ page }) => {
  await show(page, 'tiles');
  const explanation = page.getByRole('button', { name: 'in a few words' });
  await page.getByRole('button', { name: 'Explained', exact: true }).click();
  await expect(explanation).toBeHidden();
  await page.getByRole('button', { name: 'Explanation' }).first().click();
  await explanation.click();
  await expect(explanation).toBeHidden();

  await page.getByRole('button', { name: 'Explanation' }).last().click();
  await expect(page.getByText('off limits'), 'a disabled switch is explained').toBeVisible();
});

test('a touch anywhere in a row turns its switch', async ({ page }) => {
  await show(page, 'selection');
  const notifications = page.getByRole('switch', { name: 'Notifications' });
  const { x, y } = (await page.getByText('Sounds and badges').boundingBox())!;
  await page.mouse.click(x + 5, y + 5);
  await expect(notifications).not.toBeChecked();
  await notifications.press('Space');
  await expect(notifications).toBeChecked();
});

test('on a narrow phone segments give up their icons and show their labels whole', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 800 });
  await show(page, 'buttons');
  const segments = page.getByRole('radiogroup', { name: 'With icons' });
  await segments.getByRole('radio', { name: 'Month' }).click();
  await expect(segments).toBeInViewport({ ratio: 1 });
  const cut = (parts: Element[]) => parts.filter((it) => it.scrollWidth > it.clientWidth).map((it) => it.textContent);
  expect(await segments.locator('.segment-content').evaluateAll(cut)).toEqual([]);

  // Taller lines, as with large text, must not uncover the icons that are hidden above the labels.
  const hiddenAbove = (parts: HTMLElement[]) =>
    parts.map((it) => {
      it.style.lineHeight = '32px';
      const label = document.createRange();
      label.selectNode(it.lastChild!);
      return Math.round(it.getBoundingClientRect().top - label.getBoundingClientRect().top) > 0;
    });
  expect(await segments.locator('.segment-content').evaluateAll(hiddenAbove)).toEqual([false, false, false, false]);
});

test('a stepped slider reaches both ends, and steps in between', async ({ page }) => {
  await show(page, 'sliders');
  const slider = page.getByRole('slider', { name: 'Slider stepped', exact: true });
  for (const [key, value] of [
    ['End', '30'],
    ['ArrowLeft', '29'],
    ['Home', '0'],
  ] as const) {
    await slider.press(key);
    await expect(slider).toHaveAttribute('aria-valuetext', value);
  }
});

test('both thumbs of a range are caught, and stop at each other', async ({ page }) => {
  await show(page, 'sliders');
  const start = page.getByRole('slider', { name: 'RangeSlider stepped: start' });
  const end = page.getByRole('slider', { name: 'RangeSlider stepped: end' });
  const { x, y, width } = (await start.boundingBox())!;
  const press = (share: number) => page.mouse.click(x + 10 + (width - 20) * share, y + 24);
  await press(0.1);
  await expect(start).toHaveAttribute('aria-valuetext', '3');
  await press(0.8);
  await expect(end).toHaveAttribute('aria-valuetext', '24');
  await start.press('End');
  await expect(start).toHaveAttribute('aria-valuetext', '24');

  // At the end of the track both thumbs overlap, and one of them has to come back.
  await end.press('End');
  await expect(end).toHaveAttribute('aria-valuetext', '30');
  await start.press('End');
  await page.mouse.move(x + width - 10, y + 24);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + 24, { steps: 5 });
  await page.mouse.up();
  await expect(start).toHaveAttribute('aria-valuetext', '15');
});

test('a dropdown is used with the keyboard alone', async ({ page }) => {
  await show(page, 'fields');
  const fruit = page.getByRole('button', { name: 'Fruit' });
  await fruit.focus();
  for (const key of ['Enter', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(fruit).toHaveAccessibleName(/Pear/);
  await fruit.press('Enter');
  await page.keyboard.press('Escape');
  await expect(fruit).toBeFocused();
});

test('a password is shown on demand', async ({ page }) => {
  await show(page, 'fields');
  const password = page.getByRole('textbox', { name: 'Password' });
  await expect(password).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Show the password' }).click();
  await expect(password).toHaveAttribute('type', 'text');
});

test('a field asks for no room for letters, so that a wide font can’t push it over the edge of a phone', async ({
  page,
}) => {
  await show(page, 'fields');
  const widths = await page.locator('.field:has(input[type=text])').evaluateAll((fields) =>
    fields.map((field) => {
      (field as HTMLElement).style.width = 'min-content';
      return field.querySelector('input')!.offsetWidth;
    }),
  );
  expect(widths.length).toBeGreaterThan(3);
  expect(Math.max(...widths)).toBeLessThan(150);
});

test('a text that may be too long stands, and is marked while it is', async ({ page }) => {
  await show(page, 'fields');
  const field = page.getByLabel('Headline');
  const mark = page.locator('.field', { has: field }).locator('.field-counter');
  await field.fill('');
  await field.pressSequentially('Summer s');
  await expect(mark).toHaveText('8/8');
  await expect(field).not.toHaveAttribute('aria-invalid');
  await field.pressSequentially('ale');
  await expect(field).toHaveValue('Summer sale');
  await expect(mark).toHaveText('11/8');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
});

test('a date and a time are picked with the keyboard, and Cancel keeps the old', async ({ page }) => {
  await show(page, 'dateAndTime');
  await page.getByRole('button', { name: '2026' }).click();
  await page.getByRole('button', { name: /March 5, 2026/ }).press('ArrowRight');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Fri Mar 06 2026' })).toBeVisible();

  await page.getByRole('button', { name: '14:30' }).click();
  await page.getByRole('textbox', { name: 'Hour' }).press('ArrowUp');
  await page.getByRole('textbox', { name: 'Minute' }).fill('45');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: '15:45' }).click();
  await page.getByRole('textbox', { name: 'Hour' }).focus();
  await page.keyboard.type('09');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: '21:45' }).click();
  await page.getByRole('textbox', { name: 'Hour' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('button', { name: '21:45' })).toBeVisible();
});

test.describe('where the clock has 24 hours', () => {
  test.use({ locale: 'de-DE' });

  test('nine is nine in the morning, and the afternoon stands on the inner ring', async ({ page }) => {
    await show(page, 'dateAndTime');
    await page.getByRole('button', { name: '14:30' }).click();
    await page.getByRole('textbox', { name: 'Hour' }).fill('09');
    await page.getByRole('button', { name: 'OK' }).click();
    await page.getByRole('button', { name: '9:30' }).click();
    await page.getByRole('dialog').getByText('21', { exact: true }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('button', { name: '21:30' })).toBeVisible();
  });
});

test('a dropdown to type in finds its options, and keeps the one that was chosen', async ({ page }) => {
  await show(page, 'menus');
  const field = page.getByRole('combobox', { name: 'DropdownMenu' });
  await expect(field).toHaveValue('Alarm settings');
  await field.click();
  await expect(page.getByRole('option')).toHaveCount(5);
  await field.fill('water');
  await page.getByRole('option', { name: 'Water alert' }).click();
  await expect(field).toHaveValue('Water alert');
  await field.fill('nothing like it');
  await field.press('Tab');
  await expect(field).toHaveValue('Water alert');
});

test('with the colors of the system a control still shows whether it is chosen, and whether it can be', async ({
  page,
}) => {
  await page.emulateMedia({ forcedColors: 'active', reducedMotion: 'reduce' });
  await show(page, 'selection');
  for (const control of ['.switch', '.check-box', '.radio']) {
    const pictures = new Set<string>();
    for (const state of ['[data-selected]', ':not([data-selected])'])
      for (const use of ['[data-disabled]', ':not([data-disabled])'])
        pictures.add(
          (
            await page
              .locator(control + state + use)
              .first()
              .screenshot()
          ).toString('base64'),
        );
    expect(pictures.size, control).toBe(4);
  }
  for (const [section, role, name] of [
    ['buttons', 'radio', 'Week'],
    ['bars', 'tab', 'Tasks'],
    ['sliders', 'slider', 'Slider continuous'],
  ] as const) {
    await show(page, section);
    const control = page.getByRole(role, { name, exact: true }).first();
    const place = control.locator('xpath=ancestor-or-self::*[self::button or @role="tab" or @class="slider"][1]');
    await control.scrollIntoViewIfNeeded();
    const before = await place.screenshot();
    await control.click();
    await page.mouse.move(0, 0);
    expect((await place.screenshot()).equals(before), name).toBe(false);
  }
});
