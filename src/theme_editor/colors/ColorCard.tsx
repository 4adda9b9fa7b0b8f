import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { blendOver, cssColor, isLight } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme } from '../../toolkit/theme/Theme';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useLook } from '../../toolkit/theme/useLook';
import './ColorCard.css';
import { CopyColorButton } from './CopyColorButton';
import { type ColorCardProps, colorIn } from './colorTables';
import { textColorOn } from './textColorOn';

/** Shows a colour of the theme with its name on it. A tap copies the colour's code. */
export const ColorCard = observer(function ColorCard({ label, color, textColor, checks, isRaised }: ColorCardProps) {
  const theme = useThemeSource();
  const { material3 } = useLook();
  const read = (it: Theme) => (typeof color === 'function' ? color(it) : colorIn(it, color));
  const paint = useFromTheme((it) =>
    typeof color === 'function' ? cssColor(color(it)) : `var(${propertyName(color)})`,
  );
  const labelColor = useFromTheme((it) =>
    textColorOn(blendOver(read(it), it.components.card.background), it, textColor),
  );
  const isOff = useFromTheme(
    (it) => checks !== undefined && isLight(colorIn(it, checks)) !== (it.brightness === 'light'),
  );
  return (
    <CopyColorButton
      color={() => read(theme.get())}
      tell={(code) => `Color ${code} \nTap to copy color to Clipboard.`}
      className={`color-card ${isRaised && material3 ? 'raised-color-card' : ''}`}
      style={{ '--paint': paint, color: labelColor } as CSSProperties}
    >
      {label}
      {isOff && '\nTOO HIGH'}
    </CopyColorButton>
  );
});
