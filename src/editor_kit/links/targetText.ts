import type { TargetName } from './targets';

/** Nothing while the name isn't known: an id tells the owner nothing. */
export const targetText = (name: TargetName) => (name === null ? 'No longer there' : name);
