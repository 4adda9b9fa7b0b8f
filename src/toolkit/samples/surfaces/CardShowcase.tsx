import { type CSSProperties, Fragment } from 'react';
import { Card } from '../../controls/Card';
import { Divider } from '../../controls/Divider';
import { useLook } from '../../theme/useLook';
import { SampleHeading } from '../SampleHeading';
import { SampleColumn } from '../Samples';
import { SurfaceLabel } from './SurfaceLabel';

const plain = { name: 'default surfaceTint and shadow' };
const tinted = { name: 'assigned surfaceTint and default shadow', tint: 'var(--surface-tint)' };
const flat = { ...tinted, name: 'assigned surfaceTint and transparent shadow', shadow: 'transparent' };

const heights: readonly [elevation: number, cards: readonly { name: string; tint?: string; shadow?: string }[]][] = [
  [0, [tinted]],
  [1, [plain, tinted, flat]],
  [4, [plain, tinted, flat]],
  [10, [plain, tinted, flat]],
];

export function CardShowcase({ withExplanation }: { withExplanation?: boolean }) {
  const { material3 } = useLook();
  return (
    <SampleColumn gap="8px">
      {withExplanation && (
        <SampleHeading title="Card">
          A card has the color of card material, which is the scheme’s surface color. In Material 3 it gets a tint that
          grows with its elevation. In Material 2 a surface tint has no effect, even when a card is given one.
        </SampleHeading>
      )}
      {heights.map(([elevation, cards]) => (
        <Fragment key={elevation}>
          {elevation > 1 && <Divider height={8} />}
          {cards.map(({ name, tint, shadow }) => {
            const look = { '--elevation': elevation, '--tint': material3 ? tint : undefined, '--cast': shadow };
            return (
              <Card key={name} style={look as CSSProperties}>
                <SurfaceLabel>
                  Card, elevation {elevation}, {name}
                </SurfaceLabel>
              </Card>
            );
          })}
        </Fragment>
      ))}
    </SampleColumn>
  );
}
