import { ProgressIndicatorShowcase } from '../../../../toolkit/samples/buttons/ProgressIndicatorShowcase';
import type { M3DemoComponentGroup } from '../M3DemoComponentGroup';
import { M3NavigationBar } from '../navigation/M3NavigationBar';
import { m3BadgeDestinations } from '../navigation/m3Destinations';
import { M3SnackBarButton } from './M3SnackBarButton';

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
