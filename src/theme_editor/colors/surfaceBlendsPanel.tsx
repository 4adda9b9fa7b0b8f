import type { ThemePanel } from '../kit/ThemePanel';

export const surfaceBlendsPanel: ThemePanel = [];
