import type { CSSProperties } from 'react';
import { Card } from '../controls/Card';
import './CardSamples.css';

const tinted = { '--tint': 'var(--surface-tint)' };
const flat = { ...tinted, '--cast': 'transparent' };

const cards: readonly [height: number, tintAndShadow: string, look?: object][] = [
  [0, 'assigned surfaceTint and default shadow', tinted],
  [1, 'default surfaceTint and shadow'],
  [1, 'assigned surfaceTint and default shadow', tinted],
  [1, 'assigned surfaceTint and transparent shadow', flat],
  [4, 'default surfaceTint and shadow'],
  [4, 'assigned surfaceTint and default shadow', tinted],
  [4, 'assigned surfaceTint and transparent shadow', flat],
  [10, 'default surfaceTint and shadow'],
  [10, 'assigned surfaceTint and default shadow', tinted],
  [10, 'assigned surfaceTint and transparent shadow', flat],
];

/** Cards at four heights. */
export const CardSamples = () =>
  cards.map(([height, tintAndShadow, look], index) => (
    <Card key={index} style={{ '--elevation': height, ...look } as CSSProperties}>
      <div className="card-sample">
        Card, elevation {height}, {tintAndShadow}
      </div>
    </Card>
  ));
