import { PhoneBars } from './PhoneBars';
import { SplashPage } from './SplashPage';

/** A splash screen with a phone's system bars, which have the colour of the page. */
export const SplashDemoPage = ({ areIconsInverted }: { areIconsInverted: boolean }) => (
  <SplashPage
    areIconsInverted={areIconsInverted}
    about={`No status bar scrim and ${areIconsInverted ? 'inverted' : 'normal'} status icons`}
    bars={<PhoneBars />}
  />
);
