import { type RefObject, useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useMediaQuery } from '../../../toolkit/layouts/useMediaQuery';
import { useOverlayLayer } from '../../../toolkit/theme/ThemeScope';
import './StarBurst.css';

/** The SVG path of a five-pointed star, in a square of this width. */
function starParticlePath(width: number): string {
  const radius = width / 2;
  const point = (distance: number, angle: number) =>
    `${radius + distance * Math.cos(angle)} ${radius + distance * Math.sin(angle)}`;
  const points = [0, 1, 2, 3, 4].flatMap((nth) => [
    point(radius, (nth * 2 * Math.PI) / 5),
    point(radius / 2.5, ((nth + 0.5) * 2 * Math.PI) / 5),
  ]);
  return `M${points.join('L')}Z`;
}

const colors = ['#4caf50', '#2196f3', '#e91e63', '#f44336', '#3f51b5', '#ff9800', '#9c27b0'];

/** Milliseconds for each step of the stars, whatever the screen's frame rate. */
const STEP = 1000 / 60;
/** New stars appear for three seconds. */
const STEPS_OF_BURST = 180;
const STARS_AT_ONCE = 20;
const GRAVITY = 0.2;
const DRAG = 0.05;

const between = (low: number, high: number) => low + Math.random() * (high - low);

function newStar(x: number, y: number) {
  const direction = between(0, 2 * Math.PI);
  const force = between(5, 20);
  return {
    x,
    y,
    speedX: force * Math.cos(direction),
    speedY: force * Math.sin(direction),
    width: between(20, 30),
    color: colors[Math.floor(Math.random() * colors.length)]!,
    angle: direction,
    turn: between(-0.15, 0.15),
  };
}
type Star = ReturnType<typeof newStar>;

function move(star: Star) {
  star.speedX *= 1 - DRAG;
  star.speedY = star.speedY * (1 - DRAG) + GRAVITY;
  star.x += star.speedX;
  star.y += star.speedY;
  star.angle += star.turn;
}

export interface StarBurstProps {
  /** Each increase starts another burst. Stars that are still flying go on. */
  count: number;
  from: RefObject<HTMLElement | null>;
}

/** Stars that fly from an element over the whole screen, unless the owner prefers reduced motion. */
export function StarBurst({ count, from }: StarBurstProps) {
  const layer = useOverlayLayer();
  const canvas = useRef<HTMLCanvasElement>(null);
  const stars = useRef<Star[]>([]);
  const isWanted = !useMediaQuery('(prefers-reduced-motion: reduce)') && count > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of `count` starts a burst of full length
  useEffect(() => {
    if (!isWanted) return;
    const sky = canvas.current!;
    // The window of a simulated device gives no frames while the device is out of view, so the stars pause there.
    const screen = sky.ownerDocument.defaultView!;
    const pen = sky.getContext('2d')!;
    const outline = new Path2D(starParticlePath(1));
    let stepsLeft = STEPS_OF_BURST;
    let drawn = 0;

    function step() {
      if (stepsLeft-- > 0 && (stars.current.length === 0 || Math.random() < 0.02)) {
        const { x, y, width, height } = from.current!.getBoundingClientRect();
        const coming = Array.from({ length: STARS_AT_ONCE }, () => newStar(x + width / 2, y + height / 2));
        stars.current.push(...coming);
      }
      stars.current.forEach(move);
      stars.current = stars.current.filter(({ y, width }) => y < sky.clientHeight + width);
    }

    function draw(now: number) {
      const steps = Math.min(4, Math.round((now - drawn) / STEP));
      if (steps > 0) drawn = now;
      for (let nth = 0; nth < steps; nth++) step();

      const ratio = screen.devicePixelRatio;
      // A new size also clears the canvas.
      sky.width = sky.clientWidth * ratio;
      sky.height = sky.clientHeight * ratio;
      for (const { x, y, width, color, angle } of stars.current) {
        pen.setTransform(ratio, 0, 0, ratio, x * ratio, y * ratio);
        pen.rotate(angle);
        pen.scale(width, width);
        pen.translate(-0.5, -0.5);
        pen.fillStyle = color;
        pen.fill(outline);
      }
      if (stepsLeft > 0 || stars.current.length > 0) frame = screen.requestAnimationFrame(draw);
    }
    let frame = screen.requestAnimationFrame(draw);
    return () => screen.cancelAnimationFrame(frame);
  }, [count, isWanted]);

  return isWanted && createPortal(<canvas ref={canvas} className="star-burst" />, layer);
}
