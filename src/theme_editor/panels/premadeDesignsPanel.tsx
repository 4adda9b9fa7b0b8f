import type { ThemePanel } from '../kit/ThemePanel';

export const premadeDesignsPanel: ThemePanel = [];
