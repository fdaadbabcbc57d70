import { Image } from 'react-native';
import { Marker } from 'react-native-maps';
import type { ImageMarkerProps } from './ImageMarker';

/**
 * Renders `image` as a child, since `AIRGoogleMapMarker` loads it through `RCTBridge`, which no longer exists.
 * The map shows a copy of the child, and has to make a new one for each image.
 */
export const ImageMarker = ({ ref, image, children, ...props }: ImageMarkerProps) => (
  <Marker ref={ref} {...props}>
    <Image onLoad={() => ref.current?.redraw()} source={image} />
    {children}
  </Marker>
);
