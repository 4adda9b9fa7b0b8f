declare module 'material-colors' {
  /**
   * Colours by swatch and shade, as in `blue['500']` or `blue.a200`. Entries such as `white` and `darkText` are no
   * swatches.
   */
  const colors: Record<string, Record<string, string>>;
  export default colors;
}
