import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { lostFilm, noFilm } from './FilePlayers';
import type { ItemPlayerProps } from './VideoBlockView';

const settings = new URLSearchParams({ autoplay: '1', mute: '1', playsinline: '1', cc_lang_pref: 'en' });

/** Of the addresses under which the service shows a film. */
const idInAddress = /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live)\/)([\w-]+)/;

const pictureOf = (id: string) => `https://i.ytimg.com/vi/${encodeURIComponent(id)}/hqdefault.jpg`;

/** Stands for the player where nothing may run. */
export const YouTubePicture = observer(function YouTubePicture({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  return id && <NetworkImage address={pictureOf(id)} />;
});

export const YouTubeItemPlayer = observer(function YouTubeItemPlayer({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  const [lost, setLost] = useState<string>();
  const [, idAlone] = idInAddress.exec(id) ?? [];
  const note = idAlone && `Your app needs only the ID of this video: ${idAlone}`;
  if (!id) return <p>{noFilm}</p>;
  if (lost === id) return <p>{note ?? lostFilm}</p>;
  return (
    <>
      {/* A frame never tells that it can't be reached, and shows the browser's own page about it. A picture does. */}
      <img key={`picture of ${id}`} alt="" src={pictureOf(id)} onError={() => setLost(id)} />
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
      {note && <span className="video-note">{note}</span>}
    </>
  );
});
