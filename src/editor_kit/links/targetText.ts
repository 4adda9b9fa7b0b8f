import type { TargetName } from './targets';

/** An unknown name stays undefined, since an id would tell the owner nothing. */
export const targetText = (name: TargetName) => (name === null ? 'No longer there' : name);
