import { type ReactNode, useEffect } from 'react';
import { Button } from 'react-aria-components';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { useLook } from '../../../toolkit/theme/useLook';
import { PhoneBars } from './PhoneBars';
import './SplashPage.css';

/** A splash screen with a phone's system bars, which have the colour of the page. */
export const SplashDemoPage = ({ areIconsInverted }: { areIconsInverted: boolean }) => (
  <SplashPage
    areIconsInverted={areIconsInverted}
    about={`No status bar scrim and ${areIconsInverted ? 'inverted' : 'normal'} status icons`}
    bars={<PhoneBars />}
  />
);

/** A splash screen in full-screen mode, if the browser supports that. */
export function SplashDemoFullScreenPage() {
  const { close } = useViews();
  useEffect(() => {
    // Browsers on an iPhone support full-screen mode only for videos.
    const entering = document.documentElement.requestFullscreen?.().catch(() => {});
    const leave = () => {
      if (!document.fullscreenElement) close();
    };
    document.addEventListener('fullscreenchange', leave);
    return () => {
      document.removeEventListener('fullscreenchange', leave);
      void entering?.then(() => document.fullscreenElement && document.exitFullscreen());
    };
  }, [close]);
  return <SplashPage about="No status bar and no navigation bar" />;
}

interface SplashPageProps {
  /** Tells how this splash screen differs from the others. */
  about: string;
  /** A phone's system bars, if this splash screen shows them. */
  bars?: ReactNode;
  areIconsInverted?: boolean;
}

function SplashPage({ about, bars = null, areIconsInverted = false }: SplashPageProps) {
  const { close } = useViews();
  const { brightness } = useLook();
  const hasLightIcons = (brightness === 'dark') !== areIconsInverted;
  return (
    <Page
      label="Splash"
      coversRail
      className={`example-page splash-page ${brightness} ${hasLightIcons ? 'light-icons' : ''}`}
      appBar={bars}
    >
      <Button autoFocus className="splash" onPress={() => close()}>
        <b style={{ ...textStyle('displayMedium'), color: 'var(--primary)' }}>Splash!</b>
        <span>A clean splash screen</span>
        <span>{about}</span>
        <span style={{ color: 'var(--secondary)' }}>Tap screen to close</span>
      </Button>
    </Page>
  );
}
