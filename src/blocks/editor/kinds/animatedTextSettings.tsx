import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { ColorField } from '../../../editor_kit/ColorField';
import { OptionDropdownField } from '../../../editor_kit/OptionDropdownField';
import type { Panel } from '../../../editor_kit/Panel';
import type { Block } from '../../../model/block';
import { type CarouselSettings, carouselSettings } from '../../../model/carouselSettings';
import { Notice } from '../../../toolkit/content/Notice';
import { textEffects } from '../../preview/texts/textEffects';
import { BlockPage } from '../BlockPage';

const options = Object.entries(textEffects).map(([value, { label }]) => ({ label, value }));

/** New blocks store a speed of two seconds, which is far too slow for typing one letter. */
const newSpeed = carouselSettings.make().speed;
const speedOf = (type: string) => textEffects[type]?.speed ?? newSpeed;

/** Chooses an effect and a speed that suits it, unless the owner has set a speed of their own. */
function chooseEffect(settings: CarouselSettings, type: string) {
  if ([newSpeed, speedOf(settings.type)].includes(settings.speed)) settings.speed = speedOf(type);
  settings.type = type;
}

const time = { min: 100, max: 10_000, step: 100, isWhole: true } as const;

const movement: Panel<CarouselSettings> = [
  {
    control: 'custom',
    draw: (settings) => (
      <OptionDropdownField
        label="Animation"
        value={settings.type}
        onChange={(type) => chooseEffect(settings, type)}
        options={options}
      />
    ),
  },
  { control: 'switch', field: 'loop', label: 'Loop' },
  { control: 'slider', field: 'totalRepeatCount', label: 'Total Repeat Count', min: 1, max: 20, isWhole: true },
  { control: 'slider', field: 'speed', label: 'Speed', ...time },
  { control: 'slider', field: 'autoplayDelay', label: 'Autoplay Delay', ...time },
  { control: 'switch', field: 'displayFullTextOnTap', label: 'Display Full Text On Tap' },
  { control: 'switch', field: 'stopPauseOnTap', label: 'Stop Pause On Tap' },
  { control: 'switch', field: 'repeatForever', label: 'Repeat Forever' },
];

export const animatedTextSettings: Panel<Block> = [
  { control: 'group', field: 'blockSettings', rows: movement },
  {
    control: 'page',
    label: 'Colors',
    icon: editorIcon('palette_outlined'),
    open: (block, { open }) => open(<ColorizeColorsEditor block={block} />),
  },
];

/** Edits the colours that run through a text with the effect "Colorize". */
const ColorizeColorsEditor = observer(function ColorizeColorsEditor({ block }: { block: Block }) {
  const settings = block.blockSettings;
  const colors = settings.colorizeColors;
  return (
    <BlockPage title="Colors" block={block}>
      {colors.length === 0 && <Notice icon={editorIcon('palette_outlined')} title="The usual colors are in use" />}
      {colors.map((color, index) => (
        <ColorField
          key={index}
          label="Color"
          value={color}
          onChange={(chosen) => {
            settings.colorizeColors = colors.with(index, chosen);
          }}
        />
      ))}
    </BlockPage>
  );
});
