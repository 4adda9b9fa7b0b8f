import { useViews } from '../navigation/useViews';
import './Scrim.css';

/** Covers what lies below a dialog; a tap on it closes the dialog. */
export function Scrim({ isClear = false }: { isClear?: boolean }) {
  const { close } = useViews();
  return (
    <button
      type="button"
      className="scrim"
      data-clear={isClear || undefined}
      aria-label="Dismiss"
      tabIndex={-1}
      onClick={() => close()}
    />
  );
}
