import { useMediaQuery } from '../../toolkit/layouts/useMediaQuery';
import { useEditorSettings } from '../kit/useEditorSettings';

/** For observers: how the theme editor is laid out in its window. */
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
    /** The commands can stand beside the panels with their names. */
    hasLabelledMenu,
    /** Smaller buttons and less room between them. */
    isReduced: isSmall || compactMode,
  };
}
