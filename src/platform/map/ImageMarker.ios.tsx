import { useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { Marker } from 'react-native-maps';
import type { ImageMarkerProps } from './ImageMarker';

/** In milliseconds, after the image has loaded. */
const RENDER_TIME = 500;

/**
 * Renders `image` as a child, since `AIRGoogleMapMarker` loads it through `RCTBridge`, which no longer exists.
 * The map shows a copy of the child. It renews the copy only while it tracks changes, which is slow with many markers.
 */
export const ImageMarker = ({ ref, image, children, ...props }: ImageMarkerProps) => {
  const [renderedImage, setRenderedImage] = useState<typeof image>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Also called for an image that fails to load. */
  const waitForRendering = () => {
    clearTimeout(timer.current);
    setRenderedImage(undefined);
    timer.current = setTimeout(() => setRenderedImage(image), RENDER_TIME);
  };

  return (
    <Marker ref={ref} {...props} tracksViewChanges={renderedImage !== image}>
      <Image onLoadEnd={waitForRendering} source={image} />
      {children}
    </Marker>
  );
};
