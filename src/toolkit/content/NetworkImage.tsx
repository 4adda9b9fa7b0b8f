import { type ReactNode, useState } from 'react';
import './NetworkImage.css';

export type ImageFit = 'fill' | 'contain' | 'cover' | 'fitWidth' | 'fitHeight' | 'none' | 'scaleDown';

export interface NetworkImageProps {
  address: string;
  fit?: ImageFit;
  /** Describes the picture for screen readers; without it they skip the picture. */
  alt?: string;
  /** Shown while the picture loads, and in place of a missing picture unless `failure` is given. */
  placeholder?: ReactNode;
  /** Replaces the placeholder when the picture fails or has no address. */
  failure?: ReactNode;
  placeholderColor?: string;
  /** Called when there is no picture at the address. */
  onFailure?: () => void;
}

/** The picture fills its box. In a box without a height, the picture's proportions set it. */
export function NetworkImage({ address, ...image }: NetworkImageProps) {
  return <Picture key={address} address={address} {...image} />;
}

function Picture(props: NetworkImageProps) {
  const { address, fit = 'cover', alt = '', placeholder, failure = placeholder, placeholderColor, onFailure } = props;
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
          // A cached picture may be complete before React listens to `onLoad`.
          ref={(image) => {
            if (image?.complete && image.naturalWidth > 0) setState('loaded');
          }}
          src={address}
          alt={alt}
          draggable={false}
          decoding="async"
          loading="lazy"
          onLoad={() => setState('loaded')}
          onError={() => {
            setState('failed');
            onFailure?.();
          }}
        />
      )}
    </div>
  );
}
