import { useState } from 'react';
import { ClampedText } from '../../content/ClampedText';
import { ErrorBoundary } from '../../content/ErrorBoundary';
import { type ImageFit, NetworkImage } from '../../content/NetworkImage';
import { TapTarget } from '../../content/TapTarget';
import { Button } from '../../controls/Button';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" preserveAspectRatio="none" viewBox="0 0 120 60" width="120" height="60"><rect width="120" height="60" fill="#26a69a"/><circle cx="60" cy="30" r="28" fill="#ffca28"/></svg>',
)}`;
const fits: ImageFit[] = ['fill', 'contain', 'cover', 'fitWidth', 'fitHeight', 'none', 'scaleDown'];
const story = 'Once upon a time there was a shop that sold everything but time, and nobody had any to look for it.';

function Fragile({ isBroken }: { isBroken: boolean }) {
  if (isBroken) throw new Error('A sample of a view that fails');
  return <p>All is well</p>;
}

export default function Content() {
  const [taps, setTaps] = useState('');
  const [isBroken, setBroken] = useState(false);
  const tap = (name: string) => () => setTaps(`${taps}${name} `);
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      <TapTarget
        label="Block"
        onTap={tap('block')}
        radius={8}
        style={{ padding: 24, background: 'var(--surface-variant)' }}
      >
        <TapTarget label="Tile" onTap={tap('tile')} radius={8} style={{ padding: 16, background: 'var(--surface)' }}>
          Tile
        </TapTarget>
      </TapTarget>
      <output>{taps}</output>
      <div className="gallery-samples">
        {fits.map((fit) => (
          <figure key={fit} style={{ width: 72 }}>
            <div style={{ height: 72, background: 'var(--surface-variant)' }}>
              <NetworkImage address={picture} fit={fit} alt={fit} />
            </div>
            {fit}
          </figure>
        ))}
        <div style={{ width: 72, height: 72 }}>
          <NetworkImage address="data:image/png;base64,broken" placeholder="Broken" />
        </div>
      </div>
      <ErrorBoundary name="The sample">
        <Fragile isBroken={isBroken} />
      </ErrorBoundary>
      <Button kind="text" onPress={() => setBroken(!isBroken)}>
        {isBroken ? 'Mend it' : 'Break it'}
      </Button>
      <ClampedText lines={1}>{story}</ClampedText>
    </div>
  );
}
