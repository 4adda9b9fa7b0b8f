import { type ReactNode, useState } from 'react';
import './NetworkImage.css';

/** How a picture fills its box. */
export type ImageFit = 'fill' | 'contain' | 'cover' | 'fitWidth' | 'fitHeight' | 'none' | 'scaleDown';

export interface NetworkImageProps {
  address: string;
  fit?: ImageFit;
  /** What the picture shows; without it the picture is decoration. */
  alt?: string;
  /** Stands in the picture's place while it loads, when there is none and when it fails. */
  placeholder?: ReactNode;
  /** In place of the placeholder when the picture fails. */
  failure?: ReactNode;
  /** A CSS colour behind the placeholder. */
  placeholderColor?: string;
}

/** A picture from the network. It fills its box; where the box has no height of its own, the picture gives it. */
export function NetworkImage({ address, ...image }: NetworkImageProps) {
  return <Picture key={address} address={address} {...image} />;
}

function Picture(props: NetworkImageProps) {
  const { address, fit = 'cover', alt = '', placeholder, failure = placeholder, placeholderColor } = props;
  const [state, setState] = useState(address ? 'loading' : 'failed');
  return (
    <div className="network-image" data-fit={fit} data-state={state}>
      {state !== 'loaded' && (
        <div className="network-image-placeholder" style={{ background: placeholderColor }}>
          {state === 'failed' ? failure : placeholder}
        </div>
      )}
      {state !== 'failed' && (
        <img
          // One from the browser's cache is there at once.
          ref={(image) => {
            if (image?.complete && image.naturalWidth > 0) setState('loaded');
          }}
          src={address}
          alt={alt}
          draggable={false}
          decoding="async"
          loading="lazy"
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
        />
      )}
    </div>
  );
}
