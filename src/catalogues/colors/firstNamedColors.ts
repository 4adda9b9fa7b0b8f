/** Colours that stand first on the "Named" page of the colour picker. */
export const firstNamedColors: Readonly<Record<string, number>> = {
  'Guide Purple': 0xff6200ee,
  'Guide Purple Variant': 0xff3700b3,
  'Guide Teal': 0xff03dac6,
  'Guide Teal Variant': 0xff018786,
  'Guide Error': 0xffb00020,
  'Guide Error Dark': 0xffcf6679,
  'Blue blues': 0xff174378,
};
