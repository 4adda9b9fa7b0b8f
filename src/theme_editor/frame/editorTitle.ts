/** What the theme editor calls itself, and which one it is. */
export const editorTitle = 'vantaro';
export const editorVersion = '7.0.1 Build-01';
