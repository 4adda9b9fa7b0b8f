import type { ThemeViewProps } from '../kit/ThemePanel';
import { ThemeRows } from '../kit/ThemeRows';
import { themeModeRow } from '../shared_rows/sharedRows';

const rows = [themeModeRow];

/** By day or by night, for the whole editor. */
export const ThemeModeSelector = ({ store }: ThemeViewProps) => <ThemeRows panel={rows} store={store} />;
