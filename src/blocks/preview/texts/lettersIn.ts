/** As a reader sees them: a flag of two signs is one. */
const letters = new Intl.Segmenter(undefined, { granularity: 'grapheme' });

/** Here letters change with those beside them, so a word stays in one piece. */
const joined = /\p{Script=Arabic}|\p{Script=Syriac}|\p{Script=Mongolian}/u;

/** The letters of each word of a text, and of the room between two. */
export const lettersIn = (text: string): string[][] =>
  (text.match(/\s+|\S+/g) ?? []).map((word) =>
    joined.test(word) ? [word] : Array.from(letters.segment(word), ({ segment }) => segment),
  );
