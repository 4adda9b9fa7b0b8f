import { SidewaysGrid } from '../../layouts/SidewaysGrid';
import { TileGrid } from '../../layouts/TileGrid';
import { TileRows } from '../../layouts/TileRows';
import { TileStrip } from '../../layouts/TileStrip';

const numbers = (count: number) => Array.from({ length: count }, (_, index) => `${index + 1}`);
const drawTile = (name: string) => (
  <button type="button" style={{ minHeight: 60, border: '1px solid' }}>
    {name}
  </button>
);

/** These layouts hold more tiles than any window can show. */
export default function LongLayouts() {
  return (
    <div style={{ height: 600, overflow: 'auto' }}>
      <section aria-label="Strip">
        <TileStrip items={numbers(300)} height={100} tileWidth={110} gap={10} firstGap={160}>
          {drawTile}
        </TileStrip>
      </section>
      <section aria-label="Sideways grid">
        <SidewaysGrid items={numbers(299)} height={150} rows={2} ratio={1.5} rowGap={10} columnGap={10}>
          {drawTile}
        </SidewaysGrid>
      </section>
      <section aria-label="Grid">
        <TileGrid items={numbers(2000)} widestTile={120} ratio={1.5} rowGap={10} columnGap={10}>
          {drawTile}
        </TileGrid>
      </section>
      <section aria-label="Rows">
        <TileRows items={numbers(300)} gap={10}>
          {drawTile}
        </TileRows>
      </section>
    </div>
  );
}
