import type { Argb } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import type { BuiltInScheme } from './enumerations';
import { defaultError, type SchemeColors, schemeColorsFrom } from './schemeColors';
import { hueChromaTone, toneColor } from './tones';

export interface SchemeData {
  name: string;
  description: string;
  light: SchemeColors;
  dark: SchemeColors;
}

type Mains = Pick<SchemeColors, 'primary' | 'secondary' | 'tertiary'> & Partial<SchemeColors>;

/** A colour as it glows on a dark page. */
function lit(color: Argb): Argb {
  const { hue, chroma } = hueChromaTone(color);
  return toneColor(hue, Math.min(chroma * 0.85, 46), 80);
}

/** The dark colours follow from the light ones, but for those that are given. */
function scheme(name: string, description: string, light: Mains, dark: Partial<SchemeColors> = {}): SchemeData {
  const complete = (colors: Mains, brightness: Brightness) =>
    schemeColorsFrom(colors.primary, brightness, { error: defaultError[brightness], forMaterial2: true, ...colors });
  const { primary, secondary, tertiary = secondary } = light;
  return {
    name,
    description,
    light: complete(light, 'light'),
    dark: complete({ primary: lit(primary), secondary: lit(secondary), tertiary: lit(tertiary), ...dark }, 'dark'),
  };
}

const forMaterial3 = { forMaterial2: false };

/** A scheme as Material 3 makes it out of one colour. */
function seeded(name: string, description: string, seed: Argb): SchemeData {
  const { hue, chroma } = hueChromaTone(seed);
  const colors = (main: number, container: number, brightness: Brightness): SchemeColors => {
    const primary = Math.max(48, chroma);
    const tertiaryHue = (hue + 60) % 360;
    return {
      primary: toneColor(hue, primary, main),
      primaryContainer: toneColor(hue, primary, container),
      secondary: toneColor(hue, 16, main),
      secondaryContainer: toneColor(hue, 16, container),
      tertiary: toneColor(tertiaryHue, 24, main),
      tertiaryContainer: toneColor(tertiaryHue, 24, container),
      appBarColor: toneColor(tertiaryHue, 24, main),
      error: brightness === 'light' ? 0xffba1a1a : 0xffffb4ab,
      ...forMaterial3,
    };
  };
  return { name, description, light: colors(40, 90, 'light'), dark: colors(80, 30, 'dark') };
}

/** The schemes that come with the application, by the names that saved designs use. */
export const builtInSchemeData: Record<Exclude<BuiltInScheme, 'custom'>, SchemeData> = {
  material: scheme(
    'Material default',
    'The purple and teal of the Material 2 design guide',
    {
      primary: 0xff6200ee,
      primaryContainer: 0xffbb86fc,
      secondary: 0xff03dac6,
      secondaryContainer: 0xffcefaf8,
      tertiary: 0xff018786,
      tertiaryContainer: 0xffa4f1ef,
    },
    {
      primary: 0xffbb86fc,
      primaryContainer: 0xff6200ee,
      secondary: 0xff03dac6,
      secondaryContainer: 0xff005047,
      tertiary: 0xff03dac6,
      tertiaryContainer: 0xff003e3e,
    },
  ),
  materialHc: scheme(
    'Material high contrast',
    'Ink blue and teal for the best possible contrast',
    {
      primary: 0xff0000ba,
      primaryContainer: 0xffb6b6ff,
      secondary: 0xff66fff9,
      tertiary: 0xff00605c,
      error: 0xff790000,
    },
    {
      primary: 0xffefb7ff,
      primaryContainer: 0xff8a61db,
      secondary: 0xff66fff9,
      tertiary: 0xff9dfff9,
      error: 0xff9b374d,
    },
  ),
  blue: scheme('Blue', 'Clear blue with a touch of sky', {
    primary: 0xff1565c0,
    secondary: 0xff0288d1,
    tertiary: 0xff3949ab,
  }),
  indigo: scheme('Indigo', 'Indigo, with violet evening light', {
    primary: 0xff303f9f,
    secondary: 0xff7e57c2,
    tertiary: 0xff455a9c,
  }),
  hippieBlue: scheme(
    'Hippie blue',
    'Washed denim with a coral red',
    { primary: 0xff4c9bba, secondary: 0xffe05561, tertiary: 0xff2f6f8f },
    { primary: 0xff669db3 },
  ),
  aquaBlue: scheme(
    'Aqua blue',
    'Shallow water over light sand',
    { primary: 0xff35a0cb, secondary: 0xffd98e4a, tertiary: 0xff2a8c8c },
    { primary: 0xff5db3d5 },
  ),
  brandBlue: scheme(
    'Brand blue',
    'The blues that everybody knows from their phone',
    { primary: 0xff3b5998, primaryContainer: 0xffa8cae6, secondary: 0xff55acee, tertiary: 0xff4285f4 },
    { primary: 0xff8b9dc3, primaryContainer: 0xff3b5998, secondary: 0xffa0d1f5, tertiary: 0xff88b2f8 },
  ),
  deepBlue: scheme(
    'Deep blue',
    'Dark sea blue and the green of deep water',
    { primary: 0xff223a5e, secondary: 0xff144955, tertiary: 0xff2f7d9a },
    { primary: 0xff748bac, secondary: 0xff539eaf },
  ),
  sakura: scheme(
    'Sakura',
    'Cherry blossom in pink and peach',
    { primary: 0xffce5b78, primaryContainer: 0xffe8b5ce, secondary: 0xfffbae9d, tertiary: 0xffb5607f },
    { primary: 0xffeec4d8, primaryContainer: 0xffce5b78, secondary: 0xfff5d6c6 },
  ),
  mandyRed: scheme(
    'Mandy red',
    'Warm coral red with cool sea green',
    { primary: 0xffcd5758, secondary: 0xff2f8f95, tertiary: 0xffa5484f },
    { primary: 0xffda8585 },
  ),
  red: scheme('Red', 'Signal red and hot pink', {
    primary: 0xffc62828,
    secondary: 0xffd81b60,
    tertiary: 0xff9a3b32,
  }),
  redWine: scheme(
    'Red wine',
    'Red wine and dark berries',
    { primary: 0xff9b1b30, secondary: 0xffa70043, tertiary: 0xff8a3a3a },
    { primary: 0xffe4677c, secondary: 0xffc87a98 },
  ),
  purpleBrown: scheme('Purple brown', 'Aubergine and warm earth', {
    primary: 0xff5b2a4a,
    secondary: 0xffa5603a,
    tertiary: 0xff7a4a5c,
  }),
  green: scheme('Green', 'Fresh leaves and young fir', {
    primary: 0xff2e7d32,
    secondary: 0xff00897b,
    tertiary: 0xff558b2f,
  }),
  money: scheme(
    'Money',
    'Banknote green with olive and gold',
    { primary: 0xff264e36, secondary: 0xff797b3a, tertiary: 0xff3f7a5b },
    { primary: 0xff7ab893, secondary: 0xffd5d6a8 },
  ),
  jungle: scheme(
    'Jungle',
    'Thick green and a bright orange bird',
    { primary: 0xff004e15, secondary: 0xffd47a12, tertiary: 0xff3d7034 },
    { primary: 0xff519e67 },
  ),
  greyLaw: scheme('Grey law', 'Slate grey in a suit, with a violet tie', {
    primary: 0xff37474f,
    secondary: 0xff6b4a8e,
    tertiary: 0xff5b7482,
  }),
  wasabi: scheme(
    'Wasabi',
    'Sharp green beside calm teal',
    { primary: 0xff738625, secondary: 0xff1b6a70, tertiary: 0xff5a7a3c },
    { primary: 0xffc3cb77 },
  ),
  gold: scheme(
    'Gold',
    'Old gold and the red of the evening',
    { primary: 0xffb86914, secondary: 0xffb03a48, tertiary: 0xff8f5a1e },
    { primary: 0xffeda85e },
  ),
  mango: scheme('Mango', 'Ripe mango with lime and mint', {
    primary: 0xffd08a1a,
    secondary: 0xff6f8f2f,
    tertiary: 0xffc4622d,
  }),
  amber: scheme('Amber', 'Golden amber against a clear sky', {
    primary: 0xffd99000,
    secondary: 0xff1976d2,
    tertiary: 0xffa86f00,
  }),
  vesuviusBurn: scheme('Vesuvius burn', 'Glowing clay above a cool bay', {
    primary: 0xffa84315,
    secondary: 0xff2c7482,
    tertiary: 0xff8f5140,
  }),
  deepPurple: scheme('Deep purple', 'Royal purple with a gleam of blue', {
    primary: 0xff4527a0,
    secondary: 0xff3d7be0,
    tertiary: 0xff7b3fa8,
  }),
  ebonyClay: scheme(
    'Ebony clay',
    'Nearly black blue with sea green',
    { primary: 0xff202541, secondary: 0xff00806a, tertiary: 0xff4a548c },
    { primary: 0xff4e597d },
  ),
  barossa: scheme('Barossa', 'Dark grapes and green vine leaves', {
    primary: 0xff4e1236,
    secondary: 0xff4d7a55,
    tertiary: 0xff7d3a5e,
  }),
  shark: scheme(
    'Shark',
    'Sleek grey with bright orange',
    { primary: 0xff23282e, secondary: 0xfffb8122, tertiary: 0xffea9654 },
    { primary: 0xff959da6, secondary: 0xfffcb075, tertiary: 0xffefb383 },
  ),
  bigStone: scheme(
    'Big stone',
    'Stone blue and a yellow tulip',
    { primary: 0xff1c2f47, secondary: 0xffe59a18, tertiary: 0xff45658c },
    { secondary: 0xffebb251 },
  ),
  damask: scheme(
    'Damask',
    'Woven brick red with a sage thread',
    { primary: 0xffc96646, primaryContainer: 0xffecc9bd, secondary: 0xff3f6b62, tertiary: 0xff9a5a45 },
    { primary: 0xffda9882, primaryContainer: 0xffc96646 },
  ),
  bahamaBlue: scheme(
    'Bahama blue',
    'Island blue and an orange sunset',
    { primary: 0xff0a5f95, secondary: 0xffdd520f, tertiary: 0xff2f86a6 },
    { secondary: 0xffe57c4a },
  ),
  mallardGreen: scheme(
    'Mallard green',
    'Duck green with a warm red',
    { primary: 0xff2d4421, primaryContainer: 0xffa3b58a, secondary: 0xffc9503c, tertiary: 0xff4f7a4a },
    { primary: 0xff808e79, primaryContainer: 0xff2d4421 },
  ),
  espresso: scheme('Espresso', 'Dark coffee with a caramel foam', {
    primary: 0xff4b3226,
    secondary: 0xffb9692a,
    tertiary: 0xff80604c,
  }),
  outerSpace: scheme(
    'Outer space',
    'Night green and a spotlight in orange',
    { primary: 0xff1f3339, secondary: 0xffd2600a, tertiary: 0xff3f6b77 },
    { primary: 0xff486a71, secondary: 0xffdb823f },
  ),
  blueWhale: scheme(
    'Blue whale',
    'The wide ocean and an orange buoy',
    { primary: 0xff023047, secondary: 0xfff86541, tertiary: 0xff2a7393 },
    { primary: 0xff57859d, secondary: 0xffff6e48 },
  ),
  sanJuanBlue: scheme(
    'San Juan blue',
    'Harbour blue with salmon pink',
    { primary: 0xff36567a, secondary: 0xfff98d94, tertiary: 0xff5c7fa6 },
    { secondary: 0xffeba1a6 },
  ),
  rosewood: scheme(
    'Rosewood',
    'Polished dark red wood and brass',
    { primary: 0xff5c000e, primaryContainer: 0xfff4cace, secondary: 0xffa8742f, tertiary: 0xff8a3a45 },
    { primary: 0xff9c5a69, primaryContainer: 0xff5f111e },
  ),
  blumineBlue: scheme(
    'Blumine blue',
    'Petrol blue and bright yellow',
    { primary: 0xff19647e, secondary: 0xfffeb716, tertiary: 0xff2d8a9a },
    { primary: 0xff82bace, secondary: 0xffffd682 },
  ),
  hemlockGrove: scheme('Hemlock grove', 'The cool green shade under old trees', {
    primary: 0xff2b5148,
    secondary: 0xffb0713a,
    tertiary: 0xff4d7a63,
  }),
  materialBaseline: scheme(
    'Material 3 baseline',
    'The purple of the Material 3 design guide',
    {
      primary: 0xff6750a4,
      primaryContainer: 0xffeaddff,
      secondary: 0xff625b71,
      secondaryContainer: 0xffe8def8,
      tertiary: 0xff7d5260,
      tertiaryContainer: 0xffffd8e4,
      error: 0xffb3261e,
      ...forMaterial3,
    },
    {
      primary: 0xffd0bcff,
      primaryContainer: 0xff4f378b,
      secondary: 0xffccc2dc,
      secondaryContainer: 0xff4a4458,
      tertiary: 0xffefb8c8,
      tertiaryContainer: 0xff633b48,
      error: 0xfff2b8b5,
      ...forMaterial3,
    },
  ),
  verdunHemlock: scheme(
    'Verdun hemlock',
    'Old moss with lime and a cool teal',
    { primary: 0xff586300, secondary: 0xff5f6143, tertiary: 0xff2f6a5d, ...forMaterial3 },
    forMaterial3,
  ),
  dellGenoa: scheme(
    'Dell genoa',
    'A green valley that runs down to the sea',
    { primary: 0xff3a6a1e, secondary: 0xff56624b, tertiary: 0xff1d6b66, ...forMaterial3 },
    forMaterial3,
  ),
  redM3: seeded('Red M3', 'Material 3 colors seeded from red', 0xfff44336),
  pinkM3: seeded('Pink M3', 'Material 3 colors seeded from pink', 0xffe91e63),
  purpleM3: seeded('Purple M3', 'Material 3 colors seeded from purple', 0xff9c27b0),
  indigoM3: seeded('Indigo M3', 'Material 3 colors seeded from indigo', 0xff3f51b5),
  blueM3: seeded('Blue M3', 'Material 3 colors seeded from blue', 0xff2196f3),
  cyanM3: seeded('Cyan M3', 'Material 3 colors seeded from cyan', 0xff00bcd4),
  tealM3: seeded('Teal M3', 'Material 3 colors seeded from teal', 0xff009688),
  greenM3: seeded('Green M3', 'Material 3 colors seeded from green', 0xff4caf50),
  limeM3: seeded('Lime M3', 'Material 3 colors seeded from lime', 0xffcddc39),
  yellowM3: seeded('Yellow M3', 'Material 3 colors seeded from yellow', 0xffffeb3b),
  orangeM3: seeded('Orange M3', 'Material 3 colors seeded from orange', 0xffff9800),
  deepOrangeM3: seeded('Deep orange M3', 'Material 3 colors seeded from deep orange', 0xffff5722),
};
