/** Each script has its digits in a row, so a digit is worth as much as there are digits before it. */
const digitValue = (code: number): number =>
  /\p{Nd}/u.test(String.fromCodePoint(code - 1)) ? (digitValue(code - 1) + 1) % 10 : 0;

/** A number as Arabic, Hindi or Japanese keyboards type it, such as "٣٫٥" or "３．５", with the characters of "3.5". */
export const asciiDigits = (typed: string) =>
  typed
    .normalize('NFKC')
    .replace('٫', '.')
    .replace(/\p{Nd}/gu, (digit) => String(digitValue(digit.codePointAt(0)!)));
