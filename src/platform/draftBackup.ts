import { callHost } from './host';

/** What `writeDraftBackup` was given last on this device. The host keeps it, for browsers that empty their storage. */
export const readDraftBackup = async <Draft>(): Promise<Draft[]> => (await callHost('drafts', {})).json();

export const writeDraftBackup = async (keep: unknown[]): Promise<void> => void (await callHost('drafts', { keep }));
