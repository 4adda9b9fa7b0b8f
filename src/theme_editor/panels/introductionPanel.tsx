import type { ThemePanel } from '../kit/ThemePanel';

export const introductionPanel: ThemePanel = [];
