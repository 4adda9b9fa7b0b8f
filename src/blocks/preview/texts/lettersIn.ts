const letters = new Intl.Segmenter(undefined, { granularity: 'grapheme' });

/** Here letters change with those beside them, so a word stays in one piece. */
const joined = /\p{Script=Arabic}|\p{Script=Syriac}|\p{Script=Mongolian}/u;

/** The letters of a text as a reader sees them: a flag of two signs is one. */
export const lettersIn = (text: string): string[] =>
  (text.match(/\s+|\S+/g) ?? []).flatMap((word) =>
    joined.test(word) ? word : Array.from(letters.segment(word), ({ segment }) => segment),
  );
