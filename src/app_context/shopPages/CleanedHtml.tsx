import { type MouseEvent, useContext } from 'react';
import { cleanHtml } from '../../platform/cleanHtml';
import { StillPictureContext } from '../../toolkit/layouts/useInView';
import { useViews } from '../../toolkit/navigation/useViews';
import { SessionWebViewPage } from './SessionWebViewPage';
import { shopAddress } from './shopAddress';

/** Shows HTML from a site after cleaning it. Links to the open shop stay in the application, others open a new tab. */
export function CleanedHtml({ html, className }: { html: string; className: string }) {
  const { open } = useViews();
  const hasVideos = !useContext(StillPictureContext);
  const follow = (event: MouseEvent) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    const address = link && shopAddress(link.href);
    if (!address || event.ctrlKey || event.metaKey || event.shiftKey) return;
    event.preventDefault();
    void open(<SessionWebViewPage address={address} />);
  };
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: only links react, and Enter clicks these, too
    // biome-ignore lint/a11y/noStaticElementInteractions: only links react
    // biome-ignore lint/security/noDangerouslySetInnerHtml: `cleanHtml` removes scripts
    <div className={className} onClick={follow} dangerouslySetInnerHTML={{ __html: cleanHtml(html, hasVideos) }} />
  );
}
