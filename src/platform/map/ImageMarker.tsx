import type { RefObject } from 'react';
import { type MapMarker, type MapMarkerProps, Marker } from 'react-native-maps';

export interface ImageMarkerProps extends MapMarkerProps {
  ref: RefObject<MapMarker | null>;
}

export const ImageMarker = (props: ImageMarkerProps) => <Marker {...props} />;
