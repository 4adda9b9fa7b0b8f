import type { ReactNode } from 'react';
import { Button } from 'react-aria-components';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews } from '../../../toolkit/navigation/useViews';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { useLook } from '../../../toolkit/theme/useLook';
import './SplashPage.css';

export interface SplashPageProps {
  /** Tells how this splash screen differs from the others. */
  about: string;
  /** A phone's system bars, if this splash screen shows them. */
  bars?: ReactNode;
  areIconsInverted?: boolean;
}

export function SplashPage({ about, bars = null, areIconsInverted = false }: SplashPageProps) {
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
