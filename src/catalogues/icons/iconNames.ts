export interface IconName {
  identifier: string;
  /** Its picture points the other way in right-to-left text. */
  mirrored: boolean;
}

/** Puts each word of an identifier between underscores: `breadSlice` is `_bread_slice_`. */
export const spelled = (identifier: string) => `_${identifier.replace(/(?<=[a-z])(?=[A-Z])/g, '_').toLowerCase()}_`;

const linesOf = (text: string) => text.trimEnd().split('\n');

/** One identifier a line; a "<" behind it marks a mirrored picture. */
export function readIconNames(text: string): IconName[] {
  return linesOf(text).map((line) => ({ identifier: line.replace('<', ''), mirrored: line.endsWith('<') }));
}

/**
 * An icon with its sizes a line, which is a quarter of the names in full: `arrow_import 20< 24<`.
 * Where an icon has one style only, the line ends with it.
 */
export function readSizedIconNames(text: string): IconName[] {
  const styles = ['regular', 'filled'];
  return styles.flatMap((style) =>
    linesOf(text)
      .flatMap((line) => {
        const [icon, ...words] = line.split(' ');
        const sizes = words.filter((word) => !styles.includes(word));
        if (sizes.length < words.length && !words.includes(style)) return [];
        return sizes.map((size) => ({
          identifier: `${icon}_${size.replace('<', '')}_${style}`,
          mirrored: size.endsWith('<'),
        }));
      })
      .sort((one, other) => (one.identifier < other.identifier ? -1 : 1)),
  );
}
