import { Fragment } from 'react';
import { Surface } from '../../controls/Surface';
import { useLook } from '../../theme/useLook';
import { SampleHeading } from '../SampleHeading';
import { SampleColumn } from '../Samples';
import { SurfaceLabel } from './SurfaceLabel';

const types = [
  {
    type: 'canvas',
    explanation:
      'Its default background is the theme’s canvas color, which the theme sets to the scheme’s background color. The toolkit is going to deprecate the canvas color.',
  },
  {
    type: 'card',
    explanation:
      'Its default background is the theme’s card color, which the theme sets to the scheme’s surface color. The toolkit is going to deprecate the card color.',
  },
];

const plain = { name: 'default tint and shadow' };
const tinted = { name: 'assigned surfaceTint and shadow', tint: 'var(--surface-tint)' };
const flat = { ...tinted, name: 'assigned surfaceTint and no shadow', shadow: 'transparent' };

const surfaces: readonly { elevation: number; name: string; tint?: string; shadow?: string }[] = [
  { elevation: 0, ...plain },
  ...[1, 6].flatMap((elevation) => [plain, flat, tinted].map((look) => ({ elevation, ...look }))),
];

/** These labels are kept to the letter, and that of the fourth canvas has always had a comma more. */
const labelOf = (type: string, elevation: number, name: string) =>
  `Material type ${type}, elevation ${elevation}, ${type === 'canvas' && elevation === 1 && name === tinted.name ? 'assigned surfaceTint, and shadow' : name}`;

export function MaterialShowcase({ withExplanation }: { withExplanation?: boolean }) {
  const { material3 } = useLook();
  return (
    <SampleColumn>
      {withExplanation && (
        <SampleHeading title="Material elevation and tint">
          Material can also specify surfaceTint color, which is applied when Material is elevated, but only in Material
          3 mode.
        </SampleHeading>
      )}
      {types.map(({ type, explanation }) => (
        <Fragment key={type}>
          <SampleHeading title={`Material type ${type}`}>{explanation}</SampleHeading>
          {surfaces.map(({ elevation, name, tint, shadow }) => (
            <Surface
              key={`${elevation} ${name}`}
              color={`var(--${type})`}
              elevation={elevation}
              // Material 2 tints all raised surfaces in the same way, and only in dark themes.
              tint={material3 ? tint : 'var(--card-tint)'}
              shadow={shadow}
            >
              <SurfaceLabel>{labelOf(type, elevation, name)}</SurfaceLabel>
            </Surface>
          ))}
        </Fragment>
      ))}
    </SampleColumn>
  );
}
