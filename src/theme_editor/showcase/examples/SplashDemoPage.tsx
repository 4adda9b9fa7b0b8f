import { PhoneBars } from './PhoneBars';
import { SplashPage } from './SplashPage';

/** With the phone's bars over it, in the page's own colour. */
export const SplashDemoPage = ({ areIconsInverted }: { areIconsInverted: boolean }) => (
  <SplashPage
    areIconsInverted={areIconsInverted}
    about={`No status bar scrim and ${areIconsInverted ? 'inverted' : 'normal'} status icons`}
    bars={<PhoneBars />}
  />
);
