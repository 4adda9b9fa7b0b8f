import { observer } from 'mobx-react-lite';
import { useAppModel } from '../../app_context/useApp';
import { Button } from '../../toolkit/controls/Button';
import './Welcome.css';

/** Stands there until the owner has said what becomes of changes that came back from an earlier time. */
export const KeptChanges = observer(function KeptChanges() {
  const { design } = useAppModel();
  const { restored } = design;
  if (restored.length === 0) return null;
  const discard = () => {
    for (const document of restored) design.discardChanges(document);
  };
  const goOn = () => {
    for (const document of restored) document.isRestored = false;
  };
  return (
    <aside className="welcome kept-changes">
      <h2>Your changes are back</h2>
      <p>They aren’t on the site yet: {restored.map(({ kind }) => kind.name).join(', ')}.</p>
      <div>
        <Button kind="text" onPress={discard}>
          Discard
        </Button>
        <Button kind="text" onPress={goOn}>
          Go on
        </Button>
      </div>
    </aside>
  );
});
