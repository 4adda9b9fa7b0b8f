import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { engineName } from '../../theming/engineNames';
import type { SystemNavBarStyle } from '../../theming/enumerations';
import type { ThemeInput } from '../../theming/ThemeInput';
import { IconView } from '../../toolkit/controls/IconView';
import { type Argb, cssColor } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { darker } from '../kit/darker';
import { byMode, type Choice, type RowText } from '../kit/ThemePanel';
import './systemNavigationBarStyles.css';

const Dot = observer(function Dot({ colorIn }: { colorIn: (theme: Theme) => Argb }) {
  const color = useFromTheme((theme) => cssColor(colorIn(theme)));
  return (
    <span className="system-navigation-bar-dot">
      <IconView icon={editorIcon('lens')} color={color} />
    </span>
  );
});

const style = (
  value: SystemNavBarStyle,
  label: RowText,
  said: (theme: ThemeInput) => string,
  colorIn?: (theme: Theme) => Argb,
): Choice<SystemNavBarStyle> => ({
  value,
  label,
  text: (theme) => `Themed by ${engineName}\n${said(theme)}`,
  picture: colorIn ? <Dot colorIn={colorIn} /> : <IconView icon={editorIcon('lens_outlined')} />,
});

const blended = (surface: string) => () => `${surface}, with opacity & alpha blend`;

/**
 * The colours that Android's navigation bar can have. Their dots are darker, so that they stand out from the buttons.
 */
export const systemNavigationBarStyles: readonly Choice<SystemNavBarStyle>[] = [
  style(
    'system',
    byMode('Android default\n(White)', 'Android default\n(Black)'),
    byMode('System, white with opacity in light mode', 'System, black with opacity in dark mode'),
    ({ brightness }) => (brightness === 'light' ? 0xffffffff : 0xff000000),
  ),
  style('surface', 'Themed surface color', blended('Surface color'), ({ colors }) => darker(colors.surface, 10)),
  style('background', 'Themed background color', blended('Background color'), ({ colors }) =>
    darker(colors.background, 10),
  ),
  style('scaffoldBackground', 'Themed scaffold background color', blended('Scaffold background'), ({ themeColors }) =>
    darker(themeColors.scaffoldBackground, 10),
  ),
  style('transparent', 'Fully transparent', () => 'Fully transparent'),
];
