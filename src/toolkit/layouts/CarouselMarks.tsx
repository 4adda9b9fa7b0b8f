import type { CSSProperties } from 'react';
import './CarouselMarks.css';
import { type Insets, paddingOf } from './sizes';

export interface MarksLook {
  kind?: 'dots' | 'fraction';
  alignment?: 'bottomLeft' | 'bottomCenter' | 'bottomRight';
  /** How the dots are animated when the page turns. With `NONE` only their size and colour change. */
  indicator?: 'NONE' | 'WARM' | 'SCALE' | 'SLIDE' | 'COLOR' | 'DROP';
  /** The diameter of all dots but the current page's, in pixels. */
  otherSize?: number;
  otherColor?: string;
  margin?: Insets;
  /** The bar lies behind the dots, along the carousel's lower edge. */
  barHeight?: number;
  barColor?: string;
}

/** A small phone has no room for more dots, so a number replaces them. */
const MAX_DOTS = 20;

interface CarouselMarksProps extends MarksLook {
  page: number;
  count: number;
}

/** Shows which page of a carousel is open. The dots follow the carousel's `--position`, a page index with fractions. */
export function CarouselMarks(props: CarouselMarksProps) {
  const { kind = 'dots', alignment = 'bottomCenter', indicator = 'NONE', page, count } = props;
  const { otherSize = 10, otherColor, margin = { left: 10, top: 10, right: 10, bottom: 10 } } = props;
  const look = {
    '--other-size': `${otherSize}px`,
    ...(otherColor && { '--other-color': otherColor }),
    minHeight: props.barHeight,
    background: props.barColor,
  } as CSSProperties;
  return (
    <div className="carousel-marks" style={{ padding: paddingOf(margin) }} aria-hidden="true">
      <div className="carousel-marks-bar" data-alignment={alignment} style={look}>
        {kind === 'fraction' || count > MAX_DOTS ? (
          <span className="carousel-fraction">
            <span>{page + 1}</span> / {count}
          </span>
        ) : (
          <div className="carousel-dots" data-indicator={indicator}>
            {Array.from({ length: count }, (_, index) => (
              <span key={index} className="carousel-dot" style={{ '--index': index } as CSSProperties} />
            ))}
          </div>
        )}
      </div>
    </div>
  );
}
