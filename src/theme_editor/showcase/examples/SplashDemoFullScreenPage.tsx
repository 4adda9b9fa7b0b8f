import { useEffect } from 'react';
import { useViews } from '../../../toolkit/navigation/useViews';
import { SplashPage } from './SplashPage';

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
