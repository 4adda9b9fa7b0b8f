import type { ThemePanel } from '../kit/ThemePanel';

export const seededSchemePanel: ThemePanel = [];
