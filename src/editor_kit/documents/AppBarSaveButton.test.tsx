// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { AppModel } from '../../model/AppModel';
import { newBlock } from '../../model/block';
import { baselineTheme } from '../../toolkit/theme/baselineTheme';
import { type Argb, withOpacity } from '../../toolkit/theme/color';
import { ThemeScope } from '../../toolkit/theme/ThemeScope';
import { control, show } from '../testScreen';
import { AppBarSaveButton } from './AppBarSaveButton';

const theme = baselineTheme('light', true);
const { appBar, filledButton } = theme.components;
const primary = filledButton.background;

test.each<[what: string, bar: Argb, text: string]>([
  ['in the color of buttons: the text has that color', primary, '#6750a4'],
  ['half clear: the text has the color that is seen', withOpacity(primary, 0.5), '#b3a5d1'],
  ['nearly clear: the button has its own colors', withOpacity(primary, 0.03), ''],
])('on an app bar %s', async (_what, background, text) => {
  const model = new AppModel();
  const { design } = model;
  design.receive(design.homePage, [], 0);
  design.homePage.content.push(newBlock({ title: 'Lamps' }));
  design.detectChanges();
  const components = { ...theme.components, appBar: { ...appBar, background } };
  await show(
    <ThemeScope theme={{ ...theme, components }}>
      <AppBarSaveButton document={design.homePage} />
    </ThemeScope>,
    { model },
  );
  expect(control('Save').style.color).toBe(text);
});
