import { type CSSProperties, type ReactNode, useContext, useEffect, useRef } from 'react';
import { StillPictureContext } from '../layouts/useInView';
import { type AppBarProps, AppBarRow, barColors } from './AppBar';
import './CollapsingAppBar.css';
import { type CollapseOptions, followScroll } from './followScroll';

export interface CollapsingAppBarProps extends AppBarProps, Partial<CollapseOptions> {
  /** The bar's height at the top of the page. By default, it depends on `size`. */
  height?: number;
  /** Medium and large bars have the title on a line of its own until they collapse. */
  size?: 'small' | 'medium' | 'large';
  /** A picture or video that fills the whole bar behind the title. */
  background?: ReactNode;
  /** The height of the content in `bottom`. */
  bottomHeight?: number;
  /** Shows a sample of the bar, which doesn't collapse. */
  isSample?: boolean;
}

const heights = { small: 0, medium: 112, large: 152 };

/** Place this bar at the start of a page's body. It collapses as the page scrolls. */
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
  // Nothing scrolls in a still picture. The bar would follow the list around it.
  const isFixed = useContext(StillPictureContext) || isSample;
  useEffect(() => {
    if (!isFixed) return followScroll(bar.current!, { isPinned, isFloating, isSnapping, isStretching });
  }, [isFixed, isPinned, isFloating, isSnapping, isStretching]);

  const measures = { '--height': `${height}px`, '--bottom': `${bottomHeight}px` } as CSSProperties;
  return (
    <div ref={bar} className="collapsing-app-bar" data-size={size} data-sample={isSample || undefined} style={measures}>
      <header className="surface app-bar" style={barColors(color, iconColor)}>
        {background && <div className="collapsing-app-bar-background">{background}</div>}
        <AppBarRow {...row} />
        {size !== 'small' && (
          <div dir="auto" className="collapsing-app-bar-title" aria-hidden="true">
            {row.title}
          </div>
        )}
        {bottom && <div className="collapsing-app-bar-bottom">{bottom}</div>}
      </header>
      {!isSample && <div className="collapsing-app-bar-room" />}
    </div>
  );
}
