import { Button } from '../../toolkit/controls/Button';
import { useAddSite } from '../sites/useAddSite';

/** Tells who starts for the first time what they see, and how to go on with their own shop. */
export function Welcome() {
  const addSite = useAddSite();
  return (
    <aside className="welcome">
      <h2>This is a shop’s mobile app</h2>
      <p>
        Design its pages and colours, and publish them when you like what you see. It’s a demo shop: nothing can go
        wrong.
      </p>
      <Button kind="tonal" onPress={addSite}>
        Connect your shop
      </Button>
    </aside>
  );
}
