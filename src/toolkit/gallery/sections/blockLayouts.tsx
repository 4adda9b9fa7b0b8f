import { type ReactNode, useState } from 'react';
import { TapTarget } from '../../content/TapTarget';
import { Carousel } from '../../layouts/Carousel';
import type { MarksLook } from '../../layouts/CarouselMarks';
import type { CarouselLayout } from '../../layouts/carouselLayouts';
import { SidewaysGrid } from '../../layouts/SidewaysGrid';
import { TileGrid } from '../../layouts/TileGrid';
import { TileRows } from '../../layouts/TileRows';
import { TileStrip } from '../../layouts/TileStrip';

const tiles = ['#5c6bc0', '#26a69a', '#ffa726', '#ec407a', '#8d6e63'].map((color, index) => ({
  color,
  name: `${index + 1}`,
}));
type Tile = (typeof tiles)[number];

const drawTile = ({ color, name }: Tile) => (
  <div style={{ display: 'grid', placeItems: 'center', background: color, color: '#fff', font: 'var(--title-large)' }}>
    {name}
  </div>
);

const pages: { layout: CarouselLayout; marks: MarksLook }[] = [
  { layout: 'DEFAULT', marks: { indicator: 'WARM' } },
  { layout: 'STACK', marks: { indicator: 'SCALE' } },
  { layout: 'TINDER', marks: { indicator: 'SLIDE' } },
  { layout: 'CUSTOM', marks: { indicator: 'DROP' } },
];

function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <section aria-label={name} style={{ background: 'var(--surface-variant)' }}>
      {children}
    </section>
  );
}

export default function BlockLayouts() {
  const [tapped, setTapped] = useState('');
  return (
    <div style={{ display: 'grid', gap: 16 }}>
      <Sample name="Grid">
        <TileGrid
          items={tiles}
          widestTile={150}
          ratio={1.5}
          rowGap={10}
          columnGap={10}
          padding={{ left: 10, right: 10 }}
        >
          {drawTile}
        </TileGrid>
      </Sample>
      <Sample name="Sideways grid">
        <SidewaysGrid items={tiles} height={160} rows={2} ratio={2} rowGap={10} columnGap={10}>
          {drawTile}
        </SidewaysGrid>
      </Sample>
      <Sample name="Rows">
        <TileRows items={tiles.slice(0, 2)} gap={10} padding={{ left: 10, right: 10 }}>
          {drawTile}
        </TileRows>
      </Sample>
      <Sample name="Strip">
        <TileStrip items={tiles} height={100} tileWidth={120} gap={10}>
          {drawTile}
        </TileStrip>
      </Sample>
      {pages.map(({ layout, marks }) => (
        <Carousel
          key={layout}
          label={layout}
          items={tiles}
          height={140}
          tileWidth={200}
          layout={layout}
          marks={marks}
          hasArrows
        >
          {(tile) => (
            <TapTarget label={`Open ${tile.name}`} onTap={() => setTapped(tile.name)}>
              {drawTile(tile)}
            </TapTarget>
          )}
        </Carousel>
      ))}
      <output>{tapped}</output>
      <Carousel
        label="Turns by itself"
        items={tiles}
        height={140}
        viewportFraction={0.8}
        fade={0.5}
        autoplayDelay={1000}
        hasArrows
        marks={{ kind: 'fraction', alignment: 'bottomRight' }}
      >
        {drawTile}
      </Carousel>
      <Carousel label="One page" items={tiles.slice(0, 1)} height={60} autoplayDelay={1000}>
        {drawTile}
      </Carousel>
      <Carousel label="No page" items={[]} height={60}>
        {drawTile}
      </Carousel>
    </div>
  );
}
