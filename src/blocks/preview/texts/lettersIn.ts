/** Made when it is first needed: browsers take longer for that than for all of a text. */
let segmenter: Intl.Segmenter | undefined;

function lettersOf(word: string): string[] {
  segmenter ??= new Intl.Segmenter(undefined, { granularity: 'grapheme' });
  return Array.from(segmenter.segment(word), ({ segment }) => segment);
}

/** Here letters change with those beside them, so a word stays in one piece. */
const joined = /\p{Script=Arabic}|\p{Script=Syriac}|\p{Script=Mongolian}/u;

/** The letters of a text as a reader sees them: a flag of two signs is one. */
export const lettersIn = (text: string): string[] =>
  (text.match(/\s+|\S+/g) ?? []).flatMap((word) => (joined.test(word) ? word : lettersOf(word)));
