import { textStyle } from '../../toolkit/theme/textStyle';
import { ColorCard } from './ColorCard';
import './ColorGrids.css';
import { type ColorCardProps, componentColorCards, schemeColorCards, themeColorCards } from './colorTables';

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
