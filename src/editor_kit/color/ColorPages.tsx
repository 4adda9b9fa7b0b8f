import { observer } from 'mobx-react-lite';
import { memo, useDeferredValue, useState } from 'react';
import { firstNamedColors } from '../../catalogues/colors/firstNamedColors';
import { namedColors } from '../../catalogues/colors/namedColors';
import {
  accentSwatches,
  greySwatch,
  primarySwatches,
  type Shades,
  type Swatch,
} from '../../catalogues/colors/swatches';
import { SegmentedButton } from '../../toolkit/controls/SegmentedButton';
import { opacityOf } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import './ColorPages.css';
import { HuePicker } from './HuePicker';
import { opaque, type PickedColor } from './PickedColor';
import { type NamedColor, SwatchList, type SwatchListProps } from './SwatchList';

const inShade = (swatches: readonly Swatch[], shade: number) =>
  swatches.map(({ name, shades }) => ({ name, color: shades.get(shade)! }));

const primary = [
  ...inShade([...primarySwatches, greySwatch], 500),
  { name: 'Black', color: 0xff000000 },
  { name: 'White', color: 0xffffffff },
];
const accent = inShade(accentSwatches, 200);

/** Lists each colour only once, though several colour schemes may contain it. */
function named(brightness: Brightness): NamedColor[] {
  const names = new Map(Object.entries(firstNamedColors).map(([name, color]) => [color, name]));
  for (const [name, light, dark] of namedColors) {
    const color = brightness === 'light' ? light : dark;
    if (!names.has(color)) names.set(color, name);
  }
  return [...names].map(([color, name]) => ({ name, color }));
}

/** The swatches on each page. "Any" has a colour wheel instead. */
const pagesFor = (brightness: Brightness): Record<string, readonly NamedColor[] | null> => ({
  Primary: primary,
  Accent: accent,
  Named: named(brightness),
  Any: null,
});

/** Drops equal neighbours: black has no darker shades, and white no lighter ones. */
const withoutRepeats = (shades: Shades) =>
  [...shades]
    .filter(([, color], index, all) => color !== all[index - 1]?.[1])
    .map(([shade, color]) => ({ name: String(shade), color }));

interface Picks {
  picked: PickedColor;
}

/** Main colours and, below them, the shades of the chosen one. */
export function ColorPages({ picked }: Picks) {
  const pages = pagesFor(useLook().brightness);
  const [page, setPage] = useState(
    () => Object.keys(pages).find((name) => pages[name]?.some(({ color }) => picked.isAmongShades(color))) ?? 'Any',
  );
  const swatches = pages[page];
  return (
    <>
      <SegmentedButton
        label="Colors"
        segments={Object.keys(pages).map((name) => ({ value: name, label: name }))}
        selected={[page]}
        onChange={([chosen]) => chosen && setPage(chosen)}
        hasCheckMark={false}
      />
      <div className="color-page">
        {swatches ? (
          <MainColors label={page} colors={swatches} hasNames={page === 'Named'} picked={picked} />
        ) : (
          <AnyColor picked={picked} />
        )}
      </div>
      <h3>{swatches ? 'Select color shade' : 'Selected color and its shades'}</h3>
      <ShadesOfPicked picked={picked} />
    </>
  );
}

const MainColors = observer(function MainColors({
  picked,
  ...list
}: Picks & Pick<SwatchListProps, 'label' | 'colors' | 'hasNames'>) {
  const isClear = opacityOf(picked.color) === 0;
  return <SwatchList {...list} isChosen={(main) => !isClear && picked.isAmongShades(main)} onPick={picked.pick} />;
});

const AnyColor = observer(({ picked }: Picks) => <HuePicker color={opaque(picked.color)} onChange={picked.pick} />);

/** During a drag, the preview behind the dialog comes first, and these shades follow. */
const ShadesOfPicked = observer(function ShadesOfPicked({ picked }: Picks) {
  return <ShadeStrip color={useDeferredValue(picked.color)} shades={useDeferredValue(picked.shades)} picked={picked} />;
});

const ShadeStrip = memo(function ShadeStrip({ color, shades, picked }: Picks & Pick<PickedColor, 'color' | 'shades'>) {
  return (
    <SwatchList
      label="Shades"
      isStrip
      colors={withoutRepeats(shades)}
      isChosen={(shade) => opacityOf(color) > 0 && shade === opaque(color)}
      onPick={picked.pickShade}
    />
  );
});
