export const editorTitle = 'vantaro';
export const editorVersion = '7.0.1 Build-01';
