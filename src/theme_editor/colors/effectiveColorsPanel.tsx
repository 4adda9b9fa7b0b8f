import type { ThemePanel } from '../kit/ThemePanel';

export const effectiveColorsPanel: ThemePanel = [];
