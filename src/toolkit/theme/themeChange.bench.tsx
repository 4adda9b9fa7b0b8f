import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../controls/Button';
import { Card } from '../controls/Card';
import { CheckBox } from '../controls/CheckBox';
import { Chip } from '../controls/Chip';
import { IconButton } from '../controls/IconButton';
import { ListTile } from '../controls/ListTile';
import { Slider } from '../controls/Slider';
import { Switch } from '../controls/Switch';
import { TextField } from '../controls/TextField';
import { baselineTheme } from './baselineTheme';
import { componentDefaults } from './componentDefaults';
import type { Theme } from './Theme';
import { ThemeScope } from './ThemeScope';

const nothing = () => {};

const samples: readonly ReactNode[] = [
  <Button key="filled">Save</Button>,
  <Button key="outlined" kind="outlined">
    Cancel
  </Button>,
  <Card key="card">Card</Card>,
  <Chip key="chip" onPress={nothing}>
    Chip
  </Chip>,
  <CheckBox key="check box" label="Agree" isSelected />,
  <Switch key="switch" label="Wi-Fi" isSelected />,
  <Slider key="slider" label="Size" value={0.5} />,
  <IconButton key="icon button" label="Add" icon={editorIcon('add')} />,
  <TextField key="text field" label="Name" value="Shoes" border="outline" />,
  <ListTile key="list tile" title="Title" subtitle="Subtitle" onPress={nothing} />,
];

function themeWith(radius: number, primary: number): Theme {
  const theme = baselineTheme('light', true);
  const colors = { ...theme.colors, primary };
  const components = componentDefaults({ ...theme, colors }, true);
  components.filledButton.radius = radius;
  components.outlinedButton.radius = radius;
  components.card.radius = radius;
  components.chip.radius = radius;
  components.textField.radius = radius;
  return { ...theme, colors, components };
}

/** Draws the components, and switches between two themes, so that every round changes something. */
function bench(count: number, themes: readonly [Theme, Theme]) {
  const content = Array.from({ length: count / samples.length }, (_, index) => <div key={index}>{samples}</div>);
  let root: Root;
  let turn = 0;
  const round = () => flushSync(() => root.render(<ThemeScope theme={themes[turn++ % 2]!}>{content}</ThemeScope>));
  return {
    stage: (element: HTMLElement) => {
      root = createRoot(element);
      round();
    },
    round,
  };
}

const violet = 0xff6750a4;
const green = 0xff006d3a;
const changes = { 'corner radius': [20, violet], 'primary colour': [4, green] } as const;

export default Object.fromEntries(
  [300, 1500].flatMap((count) =>
    Object.entries(changes).map(([change, [radius, primary]]) => [
      `${count} components take another ${change}`,
      {
        ...bench(count, [themeWith(4, violet), themeWith(radius, primary)]),
        budget: count === 300 ? 'two frames' : 'close to plain elements, about 35 ms',
      },
    ]),
  ),
);
