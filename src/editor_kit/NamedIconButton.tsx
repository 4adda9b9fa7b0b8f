import type { Glyph } from '../catalogues/icons/glyph';
import { Button } from '../toolkit/controls/Button';
import { IconButton } from '../toolkit/controls/IconButton';
import { useMediaQuery } from '../toolkit/layouts/useMediaQuery';

export interface NamedIconButtonProps {
  label: string;
  icon: Glyph;
  onPress: () => unknown;
}

/** A button for app bars, which also shows its label in wide windows. */
export function NamedIconButton({ label, icon, onPress }: NamedIconButtonProps) {
  const hasRoom = useMediaQuery('(width >= 1000px)');
  if (!hasRoom) return <IconButton label={label} icon={icon} onPress={() => void onPress()} />;
  return (
    <Button kind="text" aria-label={label} icon={icon} onPress={() => void onPress()}>
      {label}
    </Button>
  );
}
