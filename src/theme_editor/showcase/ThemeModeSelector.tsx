import type { ThemeViewProps } from '../kit/ThemePanel';
import { ThemeRows } from '../kit/ThemeRows';
import { themeModeRow } from '../shared_rows/sharedRows';

const rows = [themeModeRow];

/** Switches the whole theme editor between light and dark. */
export const ThemeModeSelector = ({ store }: ThemeViewProps) => <ThemeRows panel={rows} store={store} />;
