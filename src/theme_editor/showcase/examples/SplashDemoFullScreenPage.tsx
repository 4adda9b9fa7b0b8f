import { useEffect } from 'react';
import { useViews } from '../../../toolkit/navigation/useViews';
import { SplashPage } from './SplashPage';

/** With nothing else on the screen, where the browser allows that. */
export function SplashDemoFullScreenPage() {
  const { close } = useViews();
  useEffect(() => {
    // An iPhone's browser has it for films only.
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
