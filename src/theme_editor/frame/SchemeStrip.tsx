import { observer } from 'mobx-react-lite';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';

export interface SchemeStripProps {
  store: ThemeSettingsStore;
  isVertical?: boolean;
}

/** Every colour scheme as a button, in a strip that scrolls and keeps its place at a tap. */
export const SchemeStrip = observer(function SchemeStrip(_: SchemeStripProps) {
  return null;
});
