import { useState } from 'react';
import { customColorPresets } from '../../catalogues/colors/customColorPresets';
import { namedColors } from '../../catalogues/colors/namedColors';
import {
  accentSwatches,
  greySwatch,
  primarySwatches,
  type Shades,
  type Swatch,
} from '../../catalogues/colors/swatches';
import type { Color } from '../../model/color';
import { SegmentedButton } from '../../toolkit/controls/SegmentedButton';
import { opacityOf } from '../../toolkit/theme/color';
import type { Brightness } from '../../toolkit/theme/Theme';
import { useLook } from '../../toolkit/theme/useLook';
import './ColorPages.css';
import { HuePicker } from './HuePicker';
import { type NamedColor, SwatchList } from './SwatchList';
import { opaque, type PickedColor } from './usePickedColor';

const inShade = (swatches: readonly Swatch[], shade: number) =>
  swatches.map(({ name, shades }) => ({ name, color: shades.get(shade)! }));

const primary = [
  ...inShade([...primarySwatches, greySwatch], 500),
  { name: 'Black', color: 0xff000000 },
  { name: 'White', color: 0xffffffff },
];
const accent = inShade(accentSwatches, 200);

/** Each colour once, though several schemes have it. */
function named(brightness: Brightness): NamedColor[] {
  const names = new Map(Object.entries(customColorPresets).map(([name, color]) => [color, name]));
  for (const [name, light, dark] of namedColors) {
    const color = brightness === 'light' ? light : dark;
    if (!names.has(color)) names.set(color, name);
  }
  return [...names].map(([color, name]) => ({ name, color }));
}

/** The swatches of each page; the last one has a wheel for any colour. */
const pagesFor = (brightness: Brightness): Record<string, readonly NamedColor[] | null> => ({
  Primary: primary,
  Accent: accent,
  Named: named(brightness),
  Any: null,
});

/** Black has no darker shades, and white no lighter ones. */
const withoutRepeats = (shades: Shades) =>
  [...shades]
    .filter(([, color], index, all) => color !== all[index - 1]?.[1])
    .map(([shade, color]) => ({ name: String(shade), color }));

/** Where a colour comes from, and below it the shades of that colour. */
export function ColorPages({ picked: { color, shades, pick, pickShade } }: { picked: PickedColor }) {
  const pages = pagesFor(useLook().brightness);
  const isClear = opacityOf(color) === 0;
  const isAmongShades = (main: Color) => [...shades.values()].includes(main);
  const [page, setPage] = useState(
    () => Object.keys(pages).find((name) => pages[name]?.some((main) => isAmongShades(main.color))) ?? 'Any',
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
          <SwatchList
            label={page}
            colors={swatches}
            isChosen={(main) => !isClear && isAmongShades(main)}
            onPick={pick}
          />
        ) : (
          <HuePicker color={opaque(color)} onChange={pick} />
        )}
      </div>
      <h3>{swatches ? 'Select color shade' : 'Selected color and its shades'}</h3>
      <SwatchList
        label="Shades"
        isStrip
        colors={withoutRepeats(shades)}
        isChosen={(shade) => !isClear && shade === opaque(color)}
        onPick={pickShade}
      />
    </>
  );
}
