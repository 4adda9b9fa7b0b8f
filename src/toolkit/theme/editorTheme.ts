import { type Argb, blendOver, contrastOn, inkOn, READABLE, withOpacity } from './color';
import { componentDefaults } from './componentDefaults';
import type { ComponentValues } from './componentValues';
import { memoizeByTheme } from './memoizeByTheme';
import type { Theme } from './Theme';

/** The texts and icons of a component, grouped by what lies behind them: a colour of the component, or the page. */
type OnGrounds = {
  [Name in keyof ComponentValues]?: {
    [Ground in keyof ComponentValues[Name] | 'page']?: readonly (keyof ComponentValues[Name])[];
  };
};

const texts: OnGrounds = {
  elevatedButton: { background: ['foreground'] },
  filledButton: { background: ['foreground'] },
  tonalButton: { background: ['foreground'] },
  outlinedButton: { page: ['foreground'] },
  textButton: { page: ['foreground'] },
  iconButton: { page: ['foreground', 'selectedForeground'] },
  toggleButtons: { page: ['foreground'], selectedBackground: ['selectedForeground'] },
  segmentedButton: { background: ['foreground'], selectedBackground: ['selectedForeground'] },
  floatingButton: { background: ['foreground'] },
  textField: {
    page: ['text', 'label', 'focusedLabel', 'hint', 'help', 'icon', 'focusedIcon', 'errorBorder', 'cursor'],
  },
  chip: { background: ['foreground', 'icon', 'deleteIcon'], selectedBackground: ['selectedForeground'] },
  popupMenu: { background: ['foreground'] },
  tooltip: { background: ['foreground'] },
  dialog: { background: ['title', 'text'] },
  datePicker: { background: ['day', 'today'], header: ['headerForeground'], selectedDay: ['selectedDayForeground'] },
  timePicker: { selectedElement: ['selectedElementForeground'] },
  snackBar: { background: ['foreground', 'action'] },
  banner: { background: ['foreground'] },
  appBar: { background: ['foreground', 'icons', 'actionIcons'] },
  bottomAppBar: { background: ['foreground'] },
  tabBar: { page: ['selected', 'unselected', 'indicator'] },
  drawer: { background: ['item'], indicator: ['selectedItem'] },
  navigationBar: { background: ['selectedLabel', 'unselectedIcon', 'unselectedLabel'], indicator: ['selectedIcon'] },
  bottomNavigationBar: { background: ['selectedIcon', 'selectedLabel', 'unselectedIcon', 'unselectedLabel'] },
  navigationRail: { background: ['selectedLabel', 'unselectedIcon', 'unselectedLabel'], indicator: ['selectedIcon'] },
  listTile: { page: ['title', 'subtitle', 'icon', 'selected'] },
  badge: { background: ['foreground'] },
  avatar: { background: ['foreground'] },
};

const leastContrast = (grounds: readonly Argb[], color: Argb) =>
  Math.min(...grounds.map((ground) => contrastOn(ground, color)));

/** The colour itself if it can be read on all grounds, or else a darker or lighter one that can. */
function readable(grounds: readonly Argb[], color: Argb): Argb {
  if (leastContrast(grounds, color) >= READABLE) return color;
  const seen = blendOver(color, grounds[0]!);
  const [ink] = grounds.map(inkOn).sort((one, other) => leastContrast(grounds, other) - leastContrast(grounds, one));
  for (let share = 0.1; share < 1; share += 0.1) {
    const mixed = blendOver(withOpacity(ink!, share), seen);
    if (leastContrast(grounds, mixed) >= READABLE) return mixed;
  }
  return ink!;
}

interface Change {
  component: keyof ComponentValues;
  name: string;
  from: Argb;
  to: Argb;
}

/**
 * The colours in which the editor differs from the owner's theme. Text fields are pale, so that errors stand out. Texts
 * and icons that can't be read take the colour of Material 3, or a readable shade of it.
 */
export const editorChanges = memoizeByTheme((theme): readonly Change[] => {
  const { surface, background, onSurface, outline, outlineVariant } = theme.colors;
  const { canvas, card, scaffoldBackground, dialogBackground } = theme.themeColors;
  const page = [...new Set([surface, background, canvas, card, scaffoldBackground, dialogBackground])];
  const { fill, border, hoveredBorder } = theme.components.textField;
  const changes: Change[] = [
    { component: 'textField', name: 'fill', from: fill, to: withOpacity(onSurface, 0.04) },
    { component: 'textField', name: 'border', from: border, to: outlineVariant },
    { component: 'textField', name: 'hoveredBorder', from: hoveredBorder, to: outline },
  ];
  let material: ComponentValues | undefined;
  for (const component of Object.keys(texts) as (keyof typeof texts)[]) {
    const values = theme.components[component] as unknown as Record<string, Argb>;
    for (const [ground, names] of Object.entries(texts[component]!)) {
      // An indicator lies on the component's own background.
      const behind = ground === 'indicator' ? page.map((below) => blendOver(values.background!, below)) : page;
      const grounds = ground === 'page' ? page : behind.map((below) => blendOver(values[ground]!, below));
      for (const name of names as string[]) {
        const from = values[name]!;
        if (leastContrast(grounds, from) >= READABLE) continue;
        material ??= componentDefaults(theme, true);
        const standard = (material[component] as unknown as typeof values)[name]!;
        changes.push({ component, name, from, to: readable(grounds, standard) });
      }
    }
  }
  return changes;
});

/** The owner's theme with the editor's readable colours. */
export const editorTheme = memoizeByTheme((theme): Theme => {
  const components: Record<string, object> = { ...theme.components };
  for (const { component, name, to } of editorChanges(theme))
    components[component] = { ...components[component], [name]: to };
  return { ...theme, components: components as unknown as ComponentValues };
});
