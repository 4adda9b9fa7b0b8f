import type { ThemePanel } from '../kit/ThemePanel';

export const themeColorsPanel: ThemePanel = [];
