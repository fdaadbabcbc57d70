import type { RefObject } from 'react';
import { Image } from 'react-native';
import { type MapMarker, type MapMarkerProps, Marker } from 'react-native-maps';

interface Props extends MapMarkerProps {
  ref: RefObject<MapMarker | null>;
}

/**
 * Renders `image` as a child, since `AIRGoogleMapMarker` loads it through `RCTBridge`, which no longer exists.
 * The map shows a copy of the child, and has to make a new one for each image.
 */
export const ImageMarker = ({ ref, image, children, ...props }: Props) => (
  <Marker ref={ref} {...props}>
    <Image onLoad={() => ref.current?.redraw()} source={image} />
    {children}
  </Marker>
);
