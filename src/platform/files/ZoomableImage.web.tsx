import { type CSSProperties, useState } from 'react';
import { toPreviewUrl } from '../network/toPreviewUrl';
import type { ZoomableImageProps } from './ZoomableImage';

const place: CSSProperties = { display: 'flex', inset: 0, overflow: 'auto', position: 'absolute' };
const button: CSSProperties = { background: 'none', border: 0, display: 'flex', margin: 'auto', padding: 0 };
const fitting: CSSProperties = { ...button, cursor: 'zoom-in', height: '100%', width: '100%' };
const large: CSSProperties = { ...button, cursor: 'zoom-out', flexShrink: 0, width: '250%' };

/** A click enlarges the image, the next one fits it again. */
export const ZoomableImage = ({ uri, label, onLoad, onError }: ZoomableImageProps) => {
  const [isLarge, setIsLarge] = useState(false);

  return (
    <div style={place}>
      <button
        aria-pressed={isLarge}
        onClick={() => setIsLarge(!isLarge)}
        style={isLarge ? large : fitting}
        type="button"
      >
        <img
          alt={label}
          onError={onError}
          onLoad={onLoad}
          src={toPreviewUrl(uri)}
          style={{ objectFit: 'contain', width: '100%' }}
        />
      </button>
    </div>
  );
};
