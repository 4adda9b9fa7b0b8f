import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { type PaletteName, tonalPalettes } from '../../theming/palettes';
import { cssColor } from '../../toolkit/theme/color';
import { useLook } from '../../toolkit/theme/useLook';
import type { ThemeViewProps } from '../kit/ThemePanel';
import { CopyColorButton } from './CopyColorButton';
import './TonalPalettesView.css';

const tones = [0, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 95, 98, 99, 100];
/** From this tone on, black text is easier to read than white, whatever the hue. */
const LIGHT = 50;

const palettes: readonly [PaletteName, label: string][] = [
  ['primary', 'Primary'],
  ['secondary', 'Secondary'],
  ['tertiary', 'Tertiary'],
  ['error', 'Error'],
  ['neutral', 'Neutral'],
  ['neutralVariant', 'Neutral variant'],
];

interface PaletteProps {
  store: ThemeSettingsStore;
  name: PaletteName;
  label: string;
}

/**
 * Shows one tonal palette. Its colours are CSS properties, so that the cells don't re-render while a key colour is
 * picked.
 */
const Palette = observer(function Palette({ store, name, label }: PaletteProps) {
  const { brightness } = useLook();
  const palette = tonalPalettes(store, brightness)[name];
  return (
    <section
      aria-label={label}
      style={Object.fromEntries(tones.map((tone) => [`--tone-${tone}`, cssColor(palette(tone))]))}
    >
      <h3 className="palette-name">{label}</h3>
      <div className="palette">
        {tones.map((tone) => (
          <ToneCell key={tone} store={store} name={name} label={label} tone={tone} />
        ))}
      </div>
    </section>
  );
});

const ToneCell = observer(function ToneCell({ store, name, label, tone }: PaletteProps & { tone: number }) {
  const { brightness } = useLook();
  return (
    <CopyColorButton
      className="tone"
      label={`${label} tone ${tone}`}
      color={() => tonalPalettes(store, brightness)[name](tone)}
      tell={(code) => `${label} tone ${tone}\nColor ${code}\nTap to copy to Clipboard`}
      style={{ background: `var(--tone-${tone})`, color: tone < LIGHT ? '#fff' : '#000' }}
    >
      {tone}
    </CopyColorButton>
  );
});

export const TonalPalettesView = ({ store }: ThemeViewProps) => (
  <div className="palettes">
    {palettes.map(([name, label]) => (
      <Palette key={name} store={store} name={name} label={label} />
    ))}
  </div>
);
