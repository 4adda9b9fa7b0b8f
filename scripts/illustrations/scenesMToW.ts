/** Each by the name of its file. */
export const scenesMToW: Record<string, () => string> = {};
