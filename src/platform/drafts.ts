import { callHost } from './host';

/** What the host has kept for this device: what `keepDrafts` was given last. */
export const keptDrafts = async <Draft>(): Promise<Draft[]> => (await callHost('drafts', {})).json();

export const keepDrafts = async (keep: unknown[]): Promise<void> => void (await callHost('drafts', { keep }));
