export interface IconName {
  identifier: string;
  /** Whether the icon is flipped in right-to-left text, as arrows are. */
  mirrored: boolean;
}

/** Puts underscores around each word of an identifier: `breadSlice` becomes `_bread_slice_`. */
export const withUnderscores = (identifier: string) =>
  `_${identifier.replace(/(?<=[a-z])(?=[A-Z])/g, '_').toLowerCase()}_`;

const linesOf = (text: string) => text.trimEnd().split('\n');

/** Reads one icon identifier per line. A "<" at its end marks an icon that is flipped in right-to-left text. */
export function readIconNames(text: string): IconName[] {
  return linesOf(text).map((line) => ({ identifier: line.replace('<', ''), mirrored: line.endsWith('<') }));
}

/**
 * Reads an icon and its sizes from each line, as in `arrow_import 20< 24<`. An icon with only one style has that style
 * as the last word.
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
