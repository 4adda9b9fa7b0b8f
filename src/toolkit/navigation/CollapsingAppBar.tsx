import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { type AppBarProps, AppBarRow, barColors } from './AppBar';
import './CollapsingAppBar.css';
import { type CollapseOptions, followScroll } from './followScroll';

export interface CollapsingAppBarProps extends AppBarProps, Partial<CollapseOptions> {
  /** While the page is at its top; without it, what the size says. */
  height?: number;
  /** The larger ones have their title on a line of its own, which the row takes over when the bar is low. */
  size?: 'small' | 'medium' | 'large';
  /** Fills the whole bar behind the title: a picture, a video. */
  background?: ReactNode;
  /** Of what stands in `bottom`. */
  bottomHeight?: number;
  /** Stands still in the middle of a page, to show how it looks. */
  isSample?: boolean;
}

const heights = { small: 0, medium: 112, large: 152 };

/** The first thing in the body of a page that has no other bar: it is high at the top and gets low as the page scrolls. */
export function CollapsingAppBar({
  size = 'small',
  height = heights[size],
  background,
  bottom,
  bottomHeight = 0,
  color,
  iconColor,
  isPinned = false,
  isFloating = false,
  isSnapping = false,
  isStretching = false,
  isSample = false,
  ...row
}: CollapsingAppBarProps) {
  const bar = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!isSample) return followScroll(bar.current!, { isPinned, isFloating, isSnapping, isStretching });
  }, [isSample, isPinned, isFloating, isSnapping, isStretching]);

  const measures = { '--height': `${height}px`, '--bottom': `${bottomHeight}px` } as CSSProperties;
  return (
    <div ref={bar} className="collapsing-app-bar" data-size={size} data-sample={isSample || undefined} style={measures}>
      <header className="surface app-bar" style={barColors(color, iconColor)}>
        {background && <div className="collapsing-app-bar-background">{background}</div>}
        <AppBarRow {...row} />
        {size !== 'small' && (
          <div className="collapsing-app-bar-title" aria-hidden="true">
            {row.title}
          </div>
        )}
        {bottom && <div className="collapsing-app-bar-bottom">{bottom}</div>}
      </header>
      {!isSample && <div className="collapsing-app-bar-room" />}
    </div>
  );
}
