import { Surface } from '../../controls/Surface';

const heights = [0, 1, 3, 6, 8, 12];

export default function Surfaces() {
  return (
    <>
      {[undefined, 'var(--surface-tint)'].map((tint) => (
        <div key={String(tint)} className="gallery-samples">
          {heights.map((height) => (
            <Surface key={height} elevation={height} tint={tint} radius={8} style={{ padding: 16 }}>
              {height}
            </Surface>
          ))}
        </div>
      ))}
    </>
  );
}
