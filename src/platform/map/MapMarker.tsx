import { type ReactElement, useRef, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import {
  Callout,
  type MapMarker as PhoneMarker,
  type MapMarkerProps as PhoneProps,
  Marker,
} from 'react-native-maps';
import type { Position } from '../position';
import { toLatLng } from './toLatLng';

export interface MapMarkerProps {
  place: Position;
  image: ImageSourcePropType;
  title: string;
  /** The middle of the picture stands on the place, not its lower end. */
  isCentred?: boolean;
  /** Screen readers know of it. */
  accessible?: boolean;
  /** Shown over the marker once it is pressed, in place of its title. It has no buttons: it is one. */
  callout?: ReactElement;
  onPress?: () => void;
  onPressCallout?: () => void;
}

const middle = { x: 0.5, y: 0.5 };

export const MapMarker = ({
  place,
  image,
  title,
  isCentred = false,
  accessible = false,
  callout,
  onPress,
  onPressCallout,
}: MapMarkerProps) => {
  const marker = useRef<PhoneMarker>(null);
  const [isPressed, setIsPressed] = useState(false);

  return (
    <Marker
      ref={marker}
      accessibilityLabel={accessible ? title : undefined}
      accessible={accessible}
      anchor={isCentred ? middle : undefined}
      coordinate={toLatLng(place)}
      image={image as PhoneProps['image']}
      onPress={() => {
        setIsPressed(true);
        onPress?.();
      }}
      title={callout ? undefined : title}
      tracksViewChanges={false}
    >
      {/* Hundreds of them would be slow: it comes with the press, and can be shown a frame after it has a size. */}
      {callout && isPressed && (
        <Callout onPress={onPressCallout}>
          <View onLayout={() => requestAnimationFrame(() => marker.current?.showCallout())}>{callout}</View>
        </Callout>
      )}
    </Marker>
  );
};
