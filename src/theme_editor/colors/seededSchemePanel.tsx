import { hasOwnScheme } from '../../theming/schemes';
import type { ThemeInput } from '../../theming/ThemeInput';
import { chromaText, tonePresetTexts } from '../../theming/tonePresetTexts';
import { FinePrint } from '../kit/FinePrint';
import type { ThemePanel } from '../kit/ThemePanel';
import { showSchemeInputRow } from '../shared_rows/sharedRows';
import { ColorSchemeColorsBox } from './ColorSchemeColorsBox';
import { SeededSchemeInfo } from './SeededSchemeInfo';
import { TonalPalettesView } from './TonalPalettesView';

const isSeeded = ({ useKeyColors }: ThemeInput) => useKeyColors;
const presetInUse = ({ useKeyColors, usedToneSetup }: ThemeInput) => (useKeyColors ? usedToneSetup : 0);

const [none, ...presets] = tonePresetTexts;

export const seededSchemePanel: ThemePanel = [
  { control: 'view', view: SeededSchemeInfo },
  {
    control: 'choice',
    setting: 'usedToneSetup',
    label: (theme) => `Uses SchemeTones: ${tonePresetTexts[presetInUse(theme)]!.name}`,
    enabled: isSeeded,
    hint: (theme) => (presetInUse(theme) === 0 ? none!.description : undefined),
    choices: presets.map(({ name, description, icon, shade }, index) => ({
      value: index + 1,
      label: name,
      text: description,
      icon,
      color: 'primary',
      shade,
    })),
  },
  { control: 'view', view: TonalPalettesView },
  { control: 'view', view: ColorSchemeColorsBox },
  {
    control: 'view',
    when: (theme) => !hasOwnScheme(theme),
    view: () => <FinePrint>Tap a color code to copy it to the clipboard.</FinePrint>,
  },
  {
    control: 'view',
    when: hasOwnScheme,
    view: () => (
      <FinePrint>
        This is the custom color theme, you can tap on primary, secondary or tertiary colors, plus their container
        colors to change them.
      </FinePrint>
    ),
  },
  {
    control: 'note',
    label: 'Keep brand color when using seeds?',
    explanation:
      'With the switches on the colors above you can lock primary, secondary, tertiary and their container colors to their scheme input defined colors, instead of using the color from the seeded tonal palette. The switches have separate states for light and dark theme mode.',
  },
  {
    control: 'switch',
    setting: 'onMainsUseBW',
    label: 'Black & white main onColors',
    explanation:
      'Main colors are primary, secondary, tertiary, error and their container colors. Using black and white as on colors on the main colors may improve contrast.',
    enabled: isSeeded,
  },
  {
    control: 'switch',
    setting: 'onSurfacesUseBW',
    label: 'Black & white surface onColors',
    explanation:
      'Surfaces are background, surface, surfaceVariant and inverseSurface colors. Using black and white as on colors on surfaces may improve contrast.',
    enabled: isSeeded,
  },
  showSchemeInputRow,
  {
    control: 'switch',
    setting: 'useDarkColorsForSeed',
    when: (theme) => theme.brightness === 'dark' && hasOwnScheme(theme),
    label: 'Custom dark scheme uses its own key colors',
    explanation:
      'Turn ON to use its dark input colors as seed keys for the dark theme. This option is only available when using a custom dark scheme.',
    enabled: isSeeded,
  },
  {
    control: 'note',
    label: 'SchemeTones',
    explanation: `A key color gives a palette: one hue in all tones from black to white. SchemeTones decide which tone of which palette each color of the ColorScheme takes.

They can also set how colorful the palettes of the three key colors are (primary, secondary and tertiary), in CAM16 chroma: 0 is grey, and vivid colors begin at about 50.

Choose the tones of Material 3, or one of eight other setups. Developers can make more of them with the programming interface of the theming engine.`,
  },
  {
    control: 'note',
    label: (theme) => `${tonePresetTexts[presetInUse(theme)]!.name} SchemeTones, CAM16 chroma:`,
    text: (theme) => chromaText(presetInUse(theme)),
  },
];
