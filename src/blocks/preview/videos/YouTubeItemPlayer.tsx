import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { lostFilm, noFilm } from './FilePlayers';
import type { ItemPlayerProps } from './VideoBlockView';

const settings = new URLSearchParams({ autoplay: '1', mute: '1', playsinline: '1', cc_lang_pref: 'en' });

/** Of the addresses under which the service shows a film. */
const idInAddress = /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live)\/)([\w-]+)/;

export const YouTubeItemPlayer = observer(function YouTubeItemPlayer({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  const [lost, setLost] = useState<string>();
  const [, idAlone] = idInAddress.exec(id) ?? [];
  const note = idAlone && `Your app needs only the ID of this video: ${idAlone}`;
  if (!id) return <p>{noFilm}</p>;
  if (lost === id) return <p>{note ?? lostFilm}</p>;
  const name = encodeURIComponent(id);
  return (
    <>
      {/* A frame never tells that it can't be reached, and shows the browser's own page about it. A picture does. */}
      <img
        key={`picture of ${id}`}
        alt=""
        src={`https://i.ytimg.com/vi/${name}/hqdefault.jpg`}
        onError={() => setLost(id)}
      />
      <iframe
        // Another film in the same frame would be a step for the browser's Back button.
        key={id}
        title={item.title}
        loading="lazy"
        src={`https://www.youtube-nocookie.com/embed/${name}?${settings}`}
        // The player refuses pages that don't say where they are from.
        referrerPolicy="strict-origin-when-cross-origin"
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      />
      {note && <span className="video-note">{note}</span>}
    </>
  );
});
