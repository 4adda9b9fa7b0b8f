import type { CSSProperties } from 'react';
import { Card } from '../../../toolkit/controls/Card';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { useLook } from '../../../toolkit/theme/useLook';
import './M3DemoElevationPage.css';

/** Material's elevation levels, and how strongly each of them tints a surface. */
const m3DemoElevationLevels = [
  { elevation: 0, tintPercent: 0 },
  { elevation: 1, tintPercent: 5 },
  { elevation: 3, tintPercent: 8 },
  { elevation: 6, tintPercent: 11 },
  { elevation: 8, tintPercent: 12 },
  { elevation: 12, tintPercent: 14 },
];

/** The tint and shadow of a card, as CSS colours. */
interface ElevationLook {
  tint?: string;
  shadow?: string;
}

export function M3DemoElevationPage() {
  const { material3 } = useLook();
  const tint = 'var(--primary)';
  const shadow = 'var(--shadow)';
  return (
    <div className="m3-demo-screen">
      {/* Material 2 doesn't tint surfaces in the light theme, so the cards keep their shadow. */}
      <Levels title="Surface Tint Color Only" tint={tint} shadow={material3 ? 'transparent' : undefined} />
      <Levels title="Surface Tint Color and Shadow Color" tint={tint} shadow={shadow} />
      <Levels title="Shadow Color Only" shadow={shadow} />
    </div>
  );
}

const Levels = ({ title, ...look }: ElevationLook & { title: string }) => (
  <section className="m3-elevation-levels">
    <h2 style={textStyle('titleLarge')}>{title}</h2>
    <div>
      {m3DemoElevationLevels.map((level, index) => (
        <M3ElevationCard key={index} level={index} {...level} {...look} />
      ))}
    </div>
  </section>
);

type ElevationCardProps = ElevationLook & { level: number } & (typeof m3DemoElevationLevels)[number];

function M3ElevationCard({ level, elevation, tintPercent, tint, shadow }: ElevationCardProps) {
  const { material3 } = useLook();
  const look = {
    '--fill': 'var(--surface)',
    '--elevation': elevation,
    '--cast': shadow,
    // Material 2 has a tint of its own, which shows only in the dark theme.
    '--tint': material3 ? (tint ?? 'transparent') : undefined,
  } as CSSProperties;
  return (
    <Card style={look}>
      <p style={textStyle('labelMedium')}>Level {level}</p>
      <p style={textStyle('labelMedium')}>{elevation} dp</p>
      {tint && <p style={textStyle('bodySmall')}>{tintPercent}%</p>}
    </Card>
  );
}
