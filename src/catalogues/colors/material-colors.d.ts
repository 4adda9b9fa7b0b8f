declare module 'material-colors' {
  /** Shades by number, those of the accents with an "a" before it. Black, white and text colours stand among them. */
  const colors: Record<string, Record<string, string>>;
  export default colors;
}
