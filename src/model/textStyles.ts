import { color, type Field, leftOutWhen, memberOf, named, nullable, number, optional, orBlank, text } from './fields';
import { type RecordOf, record } from './record';
import { typeWords } from './typeWords';

export const fontWeight = named(
  typeWords.fontWeight,
  {
    w100: 100,
    w200: 200,
    w300: 300,
    w400: 400,
    w500: 500,
    w600: 600,
    w700: 700,
    w800: 800,
    w900: 900,
    normal: 400,
    bold: 700,
  },
  400,
);
export const fontStyle = memberOf(typeWords.fontStyle, ['normal', 'italic']);
export const textBaseline = memberOf(typeWords.textBaseline, ['alphabetic', 'ideographic']);

/** Writes null under a key that the shop's app expects and this editor doesn't use. */
export const alwaysNull: Field<never> = { read: () => undefined as never, write: () => null };

/** The text style of a block's title or text. The font family "Default" means the theme's font. */
export const textStyleSettings = record('TextStyleSettings', {
  color: orBlank(color(0xff000000)),
  fontFamily: orBlank(text('Default')),
  fontSize: orBlank(number(14)),
  fontWeight,
  fontStyle,
  letterSpacing: orBlank(number(0)),
  wordSpacing: orBlank(number(0)),
  textBaseline: alwaysNull,
  backgroundColor: leftOutWhen(0, orBlank(color(0))),
});
export interface TextStyleSettings extends RecordOf<typeof textStyleSettings> {}

/**
 * The older text style, which menu items and the app bar's title still use. Null values are inherited from the
 * surrounding text.
 */
export const legacyTextStyle = record('LegacyTextStyle', {
  color: nullable(orBlank(color(0xff000000))),
  fontFamily: orBlank(optional(text())),
  fontSize: nullable(orBlank(number(16))),
  fontWeight: nullable(orBlank(fontWeight)),
  fontStyle: nullable(fontStyle),
  letterSpacing: nullable(orBlank(number(1))),
  wordSpacing: nullable(orBlank(number(1))),
  textBaseline: nullable(textBaseline),
});
export interface LegacyTextStyle extends RecordOf<typeof legacyTextStyle> {}
