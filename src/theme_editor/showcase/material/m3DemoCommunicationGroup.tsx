/*
 * Builds the group for badges, progress indicators and the snackbar. The badges are shown on the
 * navigation bar borrowed from the navigation group, fed with destinations that carry badges. The
 * snackbar appears only on a press, through the toasts hook.
 */
import { Button } from '../../../toolkit/controls/Button';
import { useToasts } from '../../../toolkit/overlays/useToasts';
import { ProgressIndicatorShowcase } from '../../../toolkit/samples/buttons/ProgressIndicatorShowcase';
import { Samples } from '../../../toolkit/samples/Samples';
import type { M3DemoComponentGroup } from './M3ComponentCard';
import { M3NavigationBar } from './m3DemoNavigationGroup';
import { m3BadgeDestinations } from './m3Destinations';

function M3SnackBarButton() {
  const toasts = useToasts();
  // The action has a label and no handler, so nothing in this sample reacts to it.
  const show = () => toasts.show({ text: 'This is a snackbar', action: { label: 'Close' }, topic: 'snackbar' });
  return (
    <Samples>
      <Button kind="text" onPress={show}>
        <strong>Show snackbar</strong>
      </Button>
    </Samples>
  );
}

/**
 * The bar counts destinations from zero, so a first index of 1 starts with Chat selected, not
 * Mail.
 */
export const m3DemoCommunicationGroup: M3DemoComponentGroup = {
  title: 'Communication',
  samples: [
    {
      title: 'Badges',
      explanation: 'Use Badge or Badge.count',
      content: <M3NavigationBar destinations={m3BadgeDestinations} first={1} />,
    },
    {
      title: 'Progress indicators',
      explanation: 'Use CircularProgressIndicator or LinearProgressIndicator',
      content: <ProgressIndicatorShowcase rest={0.7} isWide />,
    },
    {
      title: 'Snackbar',
      explanation: 'Use ScaffoldMessenger.showSnackBar with a SnackBar',
      content: <M3SnackBarButton />,
    },
  ],
};
