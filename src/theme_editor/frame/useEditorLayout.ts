import { useMediaQuery } from '../../toolkit/layouts/useMediaQuery';
import { useEditorSettings } from '../kit/useEditorSettings';

/** For observers: the theme editor's layout for the size of its window. */
export function useEditorLayout() {
  const { compactMode } = useEditorSettings();
  const isPhone = !useMediaQuery('(width >= 600px)');
  const isHigh = useMediaQuery('(height >= 700px)');
  const hasTwoPanels = useMediaQuery('(width >= 1080px)');
  const hasLabelledMenu = useMediaQuery('(width >= 1700px)');
  const isSmall = isPhone || !isHigh;
  return {
    isPhone,
    isSmall,
    hasTwoPanels,
    /** The quick menu has room for its labels beside the panels. */
    hasLabelledMenu,
    /** Buttons are smaller and closer together. */
    isDense: isSmall || compactMode,
  };
}
