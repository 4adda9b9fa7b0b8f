import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { Button } from 'react-aria-components';
import { colorNameOf } from '../../catalogues/colors/colorNames';
import { materialNameOf } from '../../catalogues/colors/swatches';
import { argbDigits } from '../../editor_kit/color/colorCode';
import { backgroundRoles, contrastingRole } from '../../theming/contrastingRole';
import { Switch, type SwitchProps } from '../../toolkit/controls/Switch';
import { type Argb, cssColor, inkOn } from '../../toolkit/theme/color';
import type { SchemeColorRole } from '../../toolkit/theme/colorRoles';
import { propertyName } from '../../toolkit/theme/customProperties';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import './ColorSchemeTile.css';
import { colorIn } from './colorTables';
import { textColorOn } from './textColorOn';
import { useCopyColor } from './useCopyColor';
import { useDebouncedColor } from './useDebouncedColor';

export type TileColor = SchemeColorRole | 'scaffoldBackground';

/** For each colour, the colour of text on it. Where that can't be read, text is black or white. */
const textRoles: Partial<Record<TileColor, SchemeColorRole>> = {
  ...Object.fromEntries(
    backgroundRoles.flatMap((role) => [
      [role, contrastingRole[role]],
      [contrastingRole[role], role],
    ]),
  ),
  scaffoldBackground: 'onBackground',
  inversePrimary: 'inverseSurface',
};

export interface ColorSchemeTileProps {
  color: TileColor;
  label?: string;
  /** The colour's tone in its tonal palette, from 0 to 100. */
  tone?: number;
  hasMaterialName?: boolean;
  /** The colour that the chosen scheme defines for this role, before the theme changes it. */
  input?: () => Argb;
  /** Adds a switch that keeps the scheme's own colour instead of a generated one. */
  keep?: Pick<SwitchProps, 'isSelected' | 'onChange'>;
  /** Called at a press on the tile, to let the owner pick another colour. */
  onPick?: () => void;
}

export const ColorSchemeTile = observer(function ColorSchemeTile({
  color,
  label = color,
  tone,
  hasMaterialName,
  input,
  keep,
  onPick,
}: ColorSchemeTileProps) {
  const theme = useThemeSource();
  const read = () => colorIn(theme.get(), color);
  const textColor = useFromTheme((it) => textColorOn(colorIn(it, color), it, textRoles[color]));
  const style = { '--tile-color': `var(${propertyName(color)})`, '--tile-text-color': textColor } as CSSProperties;
  return (
    <div className="color-tile" style={style}>
      {onPick && <Button aria-label={`Change ${label}`} className="ink color-tile-button" onPress={onPick} />}
      {/* Zero-width spaces let long role names break between their words. */}
      <span className="color-tile-label">{label.replace(/(?<!^on)(?=[A-Z])/g, '\u200b')}</span>
      {tone !== undefined && <span className="color-tile-end">Tone {tone}</span>}
      <ColorText of={read} as={colorNameOf} />
      {hasMaterialName && (
        <span className="color-tile-end">
          <ColorText of={read} as={materialNameOf} />
        </span>
      )}
      <ColorCode of={read} />
      {input && <SchemeInput color={input} />}
      {keep && <Switch {...keep} label={`Keep ${label}`} />}
    </div>
  );
});

interface Reads {
  of: () => Argb;
}

const ColorText = observer(({ of, as }: Reads & { as: (color: Argb) => string }) => (
  <span>{as(useDebouncedColor(of))}</span>
));

const code = (color: Argb) => `#${argbDigits(color)}`;

function ColorCode({ of }: Reads) {
  const copy = useCopyColor();
  return (
    <Button className="ink touch-target color-tile-code" onPress={() => copy(of())}>
      <ColorText of={of} as={code} />
    </Button>
  );
}

const SchemeInput = observer(function SchemeInput({ color: read }: { color: () => Argb }) {
  const color = computed(read).get();
  return (
    <div className="color-tile-input" style={{ background: cssColor(color), color: cssColor(inkOn(color)) }}>
      Scheme input
      <ColorCode of={read} />
    </div>
  );
});
