import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { lostVideoMessage, noVideoMessage } from './FilePlayers';
import type { ItemPlayerProps } from './VideoBlockView';

const settings = new URLSearchParams({ autoplay: '1', mute: '1', playsinline: '1', cc_lang_pref: 'en' });

/** Finds the ID in the address of a video, which owners may paste instead of the ID. */
const idInAddress = /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live)\/)([\w-]+)/;

const pictureOf = (id: string) => `https://i.ytimg.com/vi/${encodeURIComponent(id)}/hqdefault.jpg`;

/** Replaces the player in pictures of a page, where no video may run. */
export const YouTubePicture = observer(function YouTubePicture({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  return id && <NetworkImage address={pictureOf(id)} />;
});

export const YouTubeItemPlayer = observer(function YouTubeItemPlayer({ item }: ItemPlayerProps) {
  const id = item.image.trim();
  const [lost, setLost] = useState<string>();
  const [, idAlone] = idInAddress.exec(id) ?? [];
  const note = idAlone && `Your app needs only the ID of this video: ${idAlone}`;
  if (!id) return <p>{noVideoMessage}</p>;
  if (lost === id) return <p>{note ?? lostVideoMessage}</p>;
  return (
    <>
      {/* The frame doesn't report that the video can't be reached, but its preview picture does. */}
      <img key={`picture of ${id}`} alt="" src={pictureOf(id)} onError={() => setLost(id)} />
      <iframe
        // A new frame for each video. Another address in the same frame would add a step to the browser's Back button.
        key={id}
        title={item.title}
        loading="lazy"
        src={`https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?${settings}`}
        // The player refuses to run if the request doesn't name the page that embeds it.
        referrerPolicy="strict-origin-when-cross-origin"
        allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      />
      {note && <span className="video-note">{note}</span>}
    </>
  );
});
