import { callHost } from './host';

/** The drafts that this device stored last. The host keeps them, since browsers may empty their storage. */
export const readDraftBackup = async <Draft>(): Promise<Draft[]> => (await callHost('drafts', {})).json();

export const writeDraftBackup = async (keep: unknown[]): Promise<void> => void (await callHost('drafts', { keep }));
