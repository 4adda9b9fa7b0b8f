import { observer } from 'mobx-react-lite';
import { noFilm } from './FilePlayers';
import type { ItemPlayerProps } from './VideoBlockView';

const settings = new URLSearchParams({ autoplay: '1', mute: '1', playsinline: '1', cc_lang_pref: 'en' });

export const YouTubeItemPlayer = observer(function YouTubeItemPlayer({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  if (!id) return <p>{noFilm}</p>;
  return (
    <iframe
      // Another film in the same frame would be a step for the browser's Back button.
      key={id}
      title={item.title}
      loading="lazy"
      src={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?${settings}`}
      // The player refuses pages that don't say where they are from.
      referrerPolicy="strict-origin-when-cross-origin"
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
    />
  );
});
