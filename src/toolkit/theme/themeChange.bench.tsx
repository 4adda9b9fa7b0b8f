import * as mui from '@mui/material';
import type { ComponentType, ReactNode } from 'react';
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

const ours: readonly ReactNode[] = [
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

const theirs: readonly ReactNode[] = [
  <mui.Button key="filled" variant="contained">
    Save
  </mui.Button>,
  <mui.Button key="outlined" variant="outlined">
    Cancel
  </mui.Button>,
  <mui.Card key="card">Card</mui.Card>,
  <mui.Chip key="chip" label="Chip" onClick={nothing} />,
  <mui.Checkbox key="check box" checked />,
  <mui.Switch key="switch" checked />,
  <mui.Slider key="slider" value={0.5} max={1} />,
  <mui.Tooltip key="icon button" title="Add">
    <mui.IconButton>+</mui.IconButton>
  </mui.Tooltip>,
  <mui.TextField key="text field" label="Name" value="Shoes" />,
  <mui.ListItemButton key="list tile">
    <mui.ListItemText primary="Title" secondary="Subtitle" />
  </mui.ListItemButton>,
];

function ourTheme(radius: number, primary: number): Theme {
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

const theirTheme = (radius: number, primary: number) =>
  mui.createTheme({
    shape: { borderRadius: radius },
    palette: { primary: { main: `#${primary.toString(16).slice(2)}` } },
  });

interface Library<Look> {
  samples: readonly ReactNode[];
  Scope: ComponentType<{ theme: Look; children: ReactNode }>;
  /** The benchmark switches between two themes, so that every round changes something. */
  themes: readonly [Look, Look];
}

function bench<Look>(count: number, { samples, Scope, themes }: Library<Look>) {
  const content = Array.from({ length: count / samples.length }, (_, index) => <div key={index}>{samples}</div>);
  let root: Root;
  let turn = 0;
  const round = () => flushSync(() => root.render(<Scope theme={themes[turn++ % 2]!}>{content}</Scope>));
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

/** Compares our components with a widely used library, which redraws every component. */
export default Object.fromEntries(
  [300, 1500].flatMap((count) =>
    Object.entries(changes).flatMap(([change, [radius, primary]]) => [
      [
        `${count} components take another ${change}`,
        {
          ...bench(count, {
            samples: ours,
            Scope: ThemeScope,
            themes: [ourTheme(4, violet), ourTheme(radius, primary)],
          }),
          budget: count === 300 ? 'two frames' : 'close to plain elements, about 35 ms',
        },
      ],
      [
        `${count} of @mui/material take another ${change}`,
        bench(count, {
          samples: theirs,
          Scope: mui.ThemeProvider,
          themes: [theirTheme(4, violet), theirTheme(radius, primary)],
        }),
      ],
    ]),
  ),
);
