import type { Argb } from '../toolkit/theme/color';
import type { Brightness } from '../toolkit/theme/Theme';
import type { BuiltInScheme } from './enumerations';
import { defaultError, material3Error, type SchemeColors } from './schemeColors';

export interface SchemeData {
  name: string;
  description: string;
  light: SchemeColors;
  dark: SchemeColors;
}

/** The primary, secondary and tertiary colour, each followed by its container colour. */
type MainColors = readonly [Argb, Argb, Argb, Argb, Argb, Argb];

const schemesFor =
  (forMaterial2: boolean) =>
  (name: string, description: string, colors: Record<Brightness, MainColors>, error = defaultError): SchemeData => {
    const side = (brightness: Brightness): SchemeColors => {
      const [primary, primaryContainer, secondary, secondaryContainer, tertiary, tertiaryContainer] =
        colors[brightness];
      return {
        primary,
        primaryContainer,
        secondary,
        secondaryContainer,
        tertiary,
        tertiaryContainer,
        appBarColor: tertiary,
        error: error[brightness],
        forMaterial2,
      };
    };
    return { name, description, light: side('light'), dark: side('dark') };
  };
/** Schemes with a strong secondary colour, which Material 2 uses for buttons and switches. */
const material2 = schemesFor(true);
/** Schemes with a quiet secondary colour and a strong tertiary colour, as Material 3 uses them. */
const material3 = schemesFor(false);
const seeded = (color: string, colors: Record<Brightness, MainColors>) =>
  material3(`${color} M3`, `Material 3 colors seeded from ${color.toLowerCase()}`, colors, material3Error);

/** The schemes that come with the application. Saved designs refer to them by these names. */
export const builtInSchemeData: Record<Exclude<BuiltInScheme, 'custom'>, SchemeData> = {
  material: material2('Material default', 'The purple and teal of the Material 2 design guide', {
    light: [0xff6200ee, 0xffbb86fc, 0xff03dac6, 0xffcefaf8, 0xff018786, 0xffa4f1ef],
    dark: [0xffbb86fc, 0xff6200ee, 0xff03dac6, 0xff005047, 0xff03dac6, 0xff003e3e],
  }),
  materialHc: material2(
    'Material high contrast',
    'Ink blue and teal for the best possible contrast',
    {
      light: [0xff0000ba, 0xffb6b6ff, 0xff66fff9, 0xff90f3ee, 0xff00605c, 0xffb6ede8],
      dark: [0xffefb7ff, 0xff8a61db, 0xff66fff9, 0xff00504d, 0xff9dfff9, 0xff00504d],
    },
    { light: 0xff790000, dark: 0xff9b374d },
  ),
  blue: material2('Blue', 'Clear blue with a touch of sky', {
    light: [0xff1565c0, 0xffd6e3ff, 0xff0288d1, 0xffcee5ff, 0xff3949ab, 0xffdee0ff],
    dark: [0xffa9c7ff, 0xff32476b, 0xff96ccff, 0xff204a6b, 0xffbbc3ff, 0xff3e446b],
  }),
  indigo: material2('Indigo', 'Indigo, with violet evening light', {
    light: [0xff303f9f, 0xffdfe0ff, 0xff7e57c2, 0xffebdcff, 0xff455a9c, 0xffdbe1ff],
    dark: [0xffbbc3ff, 0xff3e446b, 0xffd4bbff, 0xff4e3f6a, 0xffb5c4ff, 0xff3a456b],
  }),
  hippieBlue: material2('Hippie blue', 'Washed denim with a coral red', {
    light: [0xff4c9bba, 0xffbce9ff, 0xffe05561, 0xffffdada, 0xff2f6f8f, 0xffc4e7ff],
    dark: [0xff669db3, 0xff234c5b, 0xffffb3b4, 0xff663b3c, 0xff9ecdea, 0xff294b5d],
  }),
  aquaBlue: material2('Aqua blue', 'Shallow water over light sand', {
    light: [0xff35a0cb, 0xffc0e8ff, 0xffd98e4a, 0xffffdcc2, 0xff2a8c8c, 0xffadeeed],
    dark: [0xff5db3d5, 0xff004d63, 0xffffb77b, 0xff663d18, 0xff8cd3d2, 0xff184e4e],
  }),
  brandBlue: material2('Brand blue', 'The blues that everybody knows from their phone', {
    light: [0xff3b5998, 0xffa8cae6, 0xff55acee, 0xffcde5ff, 0xff4285f4, 0xffd8e2ff],
    dark: [0xff8b9dc3, 0xff3b5998, 0xffa0d1f5, 0xff274a61, 0xff88b2f8, 0xff274775],
  }),
  deepBlue: material2('Deep blue', 'Dark sea blue and the green of deep water', {
    light: [0xff223a5e, 0xffd6e3ff, 0xff144955, 0xffc4e9f4, 0xff2f7d9a, 0xffbde9ff],
    dark: [0xff748bac, 0xff37485e, 0xff539eaf, 0xff114e59, 0xff96cee9, 0xff224c5d],
  }),
  sakura: material2('Sakura', 'Cherry blossom in pink and peach', {
    light: [0xffce5b78, 0xffe8b5ce, 0xfffbae9d, 0xffffdad3, 0xffb5607f, 0xffffd9e3],
    dark: [0xffeec4d8, 0xffce5b78, 0xfff5d6c6, 0xff54433a, 0xffffb0ca, 0xff673949],
  }),
  mandyRed: material2('Mandy red', 'Warm coral red with cool sea green', {
    light: [0xffcd5758, 0xffffdad8, 0xff2f8f95, 0xffaeeef2, 0xffa5484f, 0xffffdada],
    dark: [0xffda8585, 0xff6c3738, 0xff8dd2d7, 0xff194e51, 0xffffb3b5, 0xff663a3c],
  }),
  red: material2('Red', 'Signal red and hot pink', {
    light: [0xffc62828, 0xffffdad6, 0xffd81b60, 0xffffd9de, 0xff9a3b32, 0xffffdad5],
    dark: [0xffffb4ac, 0xff663b37, 0xffffb2bf, 0xff663a42, 0xffffb4aa, 0xff663b36],
  }),
  redWine: material2('Red wine', 'Red wine and dark berries', {
    light: [0xff9b1b30, 0xffffdada, 0xffa70043, 0xffffd9de, 0xff8a3a3a, 0xffffdad8],
    dark: [0xffe4677c, 0xff76303c, 0xffc87a98, 0xff69374b, 0xffffb3b0, 0xff663b39],
  }),
  purpleBrown: material2('Purple brown', 'Aubergine and warm earth', {
    light: [0xff5b2a4a, 0xffffd8ec, 0xffa5603a, 0xffffdbcb, 0xff7a4a5c, 0xffffd9e4],
    dark: [0xffcfa3bd, 0xff5a3f4f, 0xffffb691, 0xff663d26, 0xffedb8ca, 0xff5d3e49],
  }),
  green: material2('Green', 'Fresh leaves and young fir', {
    light: [0xff2e7d32, 0xffb7f1ae, 0xff00897b, 0xffa6f1e3, 0xff558b2f, 0xffc4efa1],
    dark: [0xff94d78d, 0xff235023, 0xff84d5c7, 0xff0e5047, 0xffa3d47f, 0xff304f1a],
  }),
  money: material2('Money', 'Banknote green with olive and gold', {
    light: [0xff264e36, 0xffc9ebd1, 0xff797b3a, 0xffe6e6aa, 0xff3f7a5b, 0xffbeedcf],
    dark: [0xff7ab893, 0xff234f38, 0xffd5d6a8, 0xff47482d, 0xffa0d2b3, 0xff2c4e3b],
  }),
  jungle: material2('Jungle', 'Thick green and a bright orange bird', {
    light: [0xff004e15, 0xffb9f1b4, 0xffd47a12, 0xffffdcc1, 0xff3d7034, 0xffc2efb4],
    dark: [0xff519e67, 0xff18512c, 0xffffb778, 0xff663d16, 0xffa4d397, 0xff304e2a],
  }),
  greyLaw: material2('Grey law', 'Slate grey in a suit, with a violet tie', {
    light: [0xff37474f, 0xffd8e4ec, 0xff6b4a8e, 0xffefdbff, 0xff5b7482, 0xffd2e5f2],
    dark: [0xffbbc9d0, 0xff3f484d, 0xffdabaf9, 0xff523e66, 0xffb5cad6, 0xff3a4950],
  }),
  wasabi: material2('Wasabi', 'Sharp green beside calm teal', {
    light: [0xff738625, 0xffdaeb95, 0xff1b6a70, 0xffb8ecf1, 0xff5a7a3c, 0xffcfecb1],
    dark: [0xffc3cb77, 0xff454a16, 0xff98d0d5, 0xff254d50, 0xffb2d093, 0xff394c27],
  }),
  gold: material2('Gold', 'Old gold and the red of the evening', {
    light: [0xffb86914, 0xffffdcc2, 0xffb03a48, 0xffffdada, 0xff8f5a1e, 0xffffdcbe],
    dark: [0xffeda85e, 0xff653e0d, 0xffffb3b6, 0xff663a3d, 0xfff6bb81, 0xff61401c],
  }),
  mango: material2('Mango', 'Ripe mango with lime and mint', {
    light: [0xffd08a1a, 0xffffddb6, 0xff6f8f2f, 0xffd0ed98, 0xffc4622d, 0xffffdbcc],
    dark: [0xfffdb95e, 0xff643f00, 0xffb3d17a, 0xff3a4d17, 0xffffb693, 0xff663c28],
  }),
  amber: material2('Amber', 'Golden amber against a clear sky', {
    light: [0xffd99000, 0xffffddb4, 0xff1976d2, 0xffd4e3ff, 0xffa86f00, 0xffffddb3],
    dark: [0xffffb953, 0xff633f00, 0xffa5c8ff, 0xff2e486b, 0xfff8bc65, 0xff614005],
  }),
  vesuviusBurn: material2('Vesuvius burn', 'Glowing clay above a cool bay', {
    light: [0xffa84315, 0xffffdbce, 0xff2c7482, 0xffb9ebf7, 0xff8f5140, 0xffffdbd1],
    dark: [0xffffb599, 0xff663c2c, 0xff9acfdc, 0xff264c54, 0xfffbb6a4, 0xff643d32],
  }),
  deepPurple: material2('Deep purple', 'Royal purple with a gleam of blue', {
    light: [0xff4527a0, 0xffe7deff, 0xff3d7be0, 0xffd8e2ff, 0xff7b3fa8, 0xfff3daff],
    dark: [0xffccbeff, 0xff49416a, 0xffadc6ff, 0xff35466b, 0xffe2b6ff, 0xff573b6a],
  }),
  ebonyClay: material2('Ebony clay', 'Nearly black blue with sea green', {
    light: [0xff202541, 0xffdee1fd, 0xff00806a, 0xffa9f1db, 0xff4a548c, 0xffdee0ff],
    dark: [0xff4e597d, 0xff3e4660, 0xff88d5bf, 0xff155042, 0xffbcc3f8, 0xff3f4566],
  }),
  barossa: material2('Barossa', 'Dark grapes and green vine leaves', {
    light: [0xff4e1236, 0xffffd8e8, 0xff4d7a55, 0xffc6ecc9, 0xff7d3a5e, 0xffffd8e8],
    dark: [0xffd08fb2, 0xff633a51, 0xffa9d0ac, 0xff334d37, 0xffdba9c0, 0xff5c3e4d],
  }),
  shark: material2('Shark', 'Sleek grey with bright orange', {
    light: [0xff23282e, 0xffe0e2e9, 0xfffb8122, 0xffffdbc8, 0xffea9654, 0xffffdcc5],
    dark: [0xff959da6, 0xff42474d, 0xfffcb075, 0xff673c18, 0xffefb383, 0xff613f22],
  }),
  bigStone: material2('Big stone', 'Stone blue and a yellow tulip', {
    light: [0xff1c2f47, 0xffd5e3fb, 0xffe59a18, 0xffffddb4, 0xff45658c, 0xffd2e4ff],
    dark: [0xffb8c7e1, 0xff3d4758, 0xffebb251, 0xff604100, 0xffafc8ed, 0xff36485f],
  }),
  damask: material2('Damask', 'Woven brick red with a sage thread', {
    light: [0xffc96646, 0xffecc9bd, 0xff3f6b62, 0xffc7eae1, 0xff9a5a45, 0xffffdbd0],
    dark: [0xffda9882, 0xffc96646, 0xffa9cec5, 0xff334b46, 0xfffbb6a0, 0xff643d30],
  }),
  bahamaBlue: material2('Bahama blue', 'Island blue and an orange sunset', {
    light: [0xff0a5f95, 0xffcee5ff, 0xffdd520f, 0xffffdbcf, 0xff2f86a6, 0xffbde9ff],
    dark: [0xff9acbfd, 0xff25496a, 0xffe57c4a, 0xff743414, 0xff91cfeb, 0xff1d4c5e],
  }),
  mallardGreen: material2('Mallard green', 'Duck green with a warm red', {
    light: [0xff2d4421, 0xffa3b58a, 0xffc9503c, 0xffffdad4, 0xff4f7a4a, 0xffc8edbe],
    dark: [0xff808e79, 0xff2d4421, 0xffffb4a6, 0xff663b33, 0xffaad1a2, 0xff344d31],
  }),
  espresso: material2('Espresso', 'Dark coffee with a caramel foam', {
    light: [0xff4b3226, 0xfffddcce, 0xffb9692a, 0xffffdcc6, 0xff80604c, 0xfffedcc8],
    dark: [0xffe1c0b1, 0xff56433a, 0xffffb785, 0xff653d1f, 0xffe2c0ab, 0xff564336],
  }),
  outerSpace: material2('Outer space', 'Night green and a spotlight in orange', {
    light: [0xff1f3339, 0xffd5e5eb, 0xffd2600a, 0xffffdbca, 0xff3f6b77, 0xffc7e8f3],
    dark: [0xff486a71, 0xff324b50, 0xffdb823f, 0xff6f3809, 0xffa8ccd8, 0xff324a52],
  }),
  blueWhale: material2('Blue whale', 'The wide ocean and an orange buoy', {
    light: [0xff023047, 0xffcbe6fd, 0xfff86541, 0xffffdad2, 0xff2a7393, 0xffc1e8ff],
    dark: [0xff57859d, 0xff294b5b, 0xffff6e48, 0xff763220, 0xff99cdeb, 0xff254b5e],
  }),
  sanJuanBlue: material2('San Juan blue', 'Harbour blue with salmon pink', {
    light: [0xff36567a, 0xffd2e4ff, 0xfff98d94, 0xffffdada, 0xff5c7fa6, 0xffd0e4ff],
    dark: [0xffafc9eb, 0xff36485e, 0xffeba1a6, 0xff663a3e, 0xffadc9ec, 0xff35485e],
  }),
  rosewood: material2('Rosewood', 'Polished dark red wood and brass', {
    light: [0xff5c000e, 0xfff4cace, 0xffa8742f, 0xffffddb8, 0xff8a3a45, 0xffffdadc],
    dark: [0xff9c5a69, 0xff5f111e, 0xfff3bd7d, 0xff5f4119, 0xffffb2b9, 0xff663a3f],
  }),
  blumineBlue: material2('Blumine blue', 'Petrol blue and bright yellow', {
    light: [0xff19647e, 0xffbde9ff, 0xfffeb716, 0xffffdea9, 0xff2d8a9a, 0xffafecfa],
    dark: [0xff82bace, 0xff234c59, 0xffffd682, 0xff59430f, 0xff8fd1df, 0xff1b4d56],
  }),
  hemlockGrove: material2('Hemlock grove', 'The cool green shade under old trees', {
    light: [0xff2b5148, 0xffcae9df, 0xffb0713a, 0xffffdcc3, 0xff4d7a63, 0xffc6ebd5],
    dark: [0xffadcdc3, 0xff364b45, 0xfffab985, 0xff633e1f, 0xffa9cfb9, 0xff334c3f],
  }),
  materialBaseline: material3(
    'Material 3 baseline',
    'The purple of the Material 3 design guide',
    {
      light: [0xff6750a4, 0xffeaddff, 0xff625b71, 0xffe8def8, 0xff7d5260, 0xffffd8e4],
      dark: [0xffd0bcff, 0xff4f378b, 0xffccc2dc, 0xff4a4458, 0xffefb8c8, 0xff633b48],
    },
    { light: 0xffb3261e, dark: 0xfff2b8b5 },
  ),
  verdunHemlock: material3('Verdun hemlock', 'Old moss with lime and a cool teal', {
    light: [0xff586300, 0xffdfe996, 0xff5f6143, 0xffe4e4c6, 0xff2f6a5d, 0xffbfecdf],
    dark: [0xffc2cd77, 0xff444b15, 0xffc8c8aa, 0xff474836, 0xffa0d0c3, 0xff2c4d45],
  }),
  dellGenoa: material3('Dell genoa', 'A green valley that runs down to the sea', {
    light: [0xff3a6a1e, 0xffc4efa6, 0xff56624b, 0xffdce6cf, 0xff1d6b66, 0xffb8ede7],
    dark: [0xffa6d388, 0xff324e20, 0xffc0cab2, 0xff42493b, 0xff98d1cb, 0xff254d4a],
  }),
  redM3: seeded('Red', {
    light: [0xffbb1614, 0xffffdad5, 0xff775652, 0xffffdad5, 0xff705c2e, 0xfffcdfa6],
    dark: [0xffffb4a9, 0xff930005, 0xffe7bdb7, 0xff5d3f3b, 0xffdfc38c, 0xff574419],
  }),
  pinkM3: seeded('Pink', {
    light: [0xffbc004b, 0xffffd9de, 0xff75565b, 0xffffd9de, 0xff795831, 0xffffddba],
    dark: [0xffffb2be, 0xff900038, 0xffe5bdc2, 0xff5c3f43, 0xffebbf90, 0xff5f411c],
  }),
  purpleM3: seeded('Purple', {
    light: [0xff9a25ae, 0xffffd6fe, 0xff6b586b, 0xfff4dbf1, 0xff82524a, 0xffffdad4],
    dark: [0xfff9abff, 0xff7b008f, 0xffd7bfd5, 0xff534153, 0xfff6b8ad, 0xff673b34],
  }),
  indigoM3: seeded('Indigo', {
    light: [0xff4355b9, 0xffdee0ff, 0xff5b5d72, 0xffe0e1f9, 0xff77536d, 0xffffd7f1],
    dark: [0xffbac3ff, 0xff293ca0, 0xffc3c5dd, 0xff434659, 0xffe6bad7, 0xff5d3c55],
  }),
  blueM3: seeded('Blue', {
    light: [0xff0061a4, 0xffd1e4ff, 0xff535f70, 0xffd7e3f7, 0xff6b5778, 0xfff2daff],
    dark: [0xff9ecaff, 0xff00497d, 0xffbbc7db, 0xff3b4858, 0xffd6bee4, 0xff523f5f],
  }),
  cyanM3: seeded('Cyan', {
    light: [0xff006876, 0xffa1efff, 0xff4a6268, 0xffcde7ed, 0xff545d7e, 0xffdbe1ff],
    dark: [0xff44d8f1, 0xff004e59, 0xffb1cbd1, 0xff334a50, 0xffbcc5eb, 0xff3c4665],
  }),
  tealM3: seeded('Teal', {
    light: [0xff006a60, 0xff74f8e5, 0xff4a635f, 0xffcce8e2, 0xff456179, 0xffcce5ff],
    dark: [0xff53dbc9, 0xff005048, 0xffb1ccc6, 0xff334b47, 0xffadcae6, 0xff2d4961],
  }),
  greenM3: seeded('Green', {
    light: [0xff006e1c, 0xff94f990, 0xff52634f, 0xffd5e8cf, 0xff38656a, 0xffbcebf0],
    dark: [0xff78dc77, 0xff005313, 0xffbaccb3, 0xff3b4b38, 0xffa0cfd4, 0xff1f4d52],
  }),
  limeM3: seeded('Lime', {
    light: [0xff5b6300, 0xffdded49, 0xff5e6044, 0xffe4e5c1, 0xff3c665a, 0xffbeecdc],
    dark: [0xffc1d02c, 0xff444b00, 0xffc7c9a6, 0xff46492e, 0xffa2d0c1, 0xff234e43],
  }),
  yellowM3: seeded('Yellow', {
    light: [0xff695f00, 0xfff9e534, 0xff645f41, 0xffebe3bd, 0xff406652, 0xffc2ecd3],
    dark: [0xffdbc90a, 0xff4f4800, 0xffcec7a3, 0xff4b472b, 0xffa7d0b7, 0xff294e3b],
  }),
  orangeM3: seeded('Orange', {
    light: [0xff8b5000, 0xffffdcbe, 0xff725a42, 0xffffdcbe, 0xff58633a, 0xffdce8b4],
    dark: [0xffffb870, 0xff693c00, 0xffe1c1a4, 0xff59422c, 0xffc0cc9a, 0xff414b24],
  }),
  deepOrangeM3: seeded('Deep orange', {
    light: [0xffb02f00, 0xffffdbd1, 0xff77574e, 0xffffdbd1, 0xff6c5d2f, 0xfff5e1a7],
    dark: [0xffffb5a0, 0xff862200, 0xffe7bdb2, 0xff5d4037, 0xffd8c58d, 0xff534619],
  }),
};
