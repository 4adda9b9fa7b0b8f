import { useViews } from '../navigation/useViews';
import './Scrim.css';

/** Covers everything below a dialog or menu; a tap on the scrim closes it. */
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
