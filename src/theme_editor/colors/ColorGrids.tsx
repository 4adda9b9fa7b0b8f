import { observer } from 'mobx-react-lite';
import type { CSSProperties } from 'react';
import { blendOver, cssColor, isLight } from '../../toolkit/theme/color';
import { propertyName } from '../../toolkit/theme/customProperties';
import type { Theme } from '../../toolkit/theme/Theme';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { textStyle } from '../../toolkit/theme/textStyle';
import { useFromTheme } from '../../toolkit/theme/useFromTheme';
import { useLook } from '../../toolkit/theme/useLook';
import { CopyColorButton } from './CopyColorButton';
import { type ColorCardProps, colorIn, componentColorCards, schemeColorCards, themeColorCards } from './colorTables';
import { textColorOn } from './textColorOn';
import './ColorGrids.css';

/** Shows a colour of the theme with its name on it. A tap copies the colour's code. */
const ColorCard = observer(function ColorCard({ label, color, textColor, checks, isRaised }: ColorCardProps) {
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

export interface ColorGridProps {
  showTitle?: boolean;
}

interface TitledCards extends ColorGridProps {
  title: string;
  cards: readonly ColorCardProps[];
}

const ColorGrid = ({ title, cards, showTitle }: TitledCards) => (
  <section aria-label={title}>
    {showTitle && (
      <h3 className="color-grid-title" style={textStyle('titleMedium')}>
        {title}
      </h3>
    )}
    <div className="color-grid">
      {cards.map((card) => (
        <ColorCard key={card.label} {...card} />
      ))}
    </div>
  </section>
);

export const ColorSchemeColorsGrid = (grid: ColorGridProps) => (
  <ColorGrid {...grid} title="ColorScheme colors" cards={schemeColorCards} />
);

/** Colours that the theme has in addition to its colour scheme. */
export const ThemeDataColorsGrid = (grid: ColorGridProps) => (
  <ColorGrid {...grid} title="ThemeData Colors" cards={themeColorCards} />
);

/** The colours that the main components really have in this theme. */
export const ComponentColorsPanel = (grid: ColorGridProps) => (
  <ColorGrid {...grid} title="Component colors" cards={componentColorCards} />
);
