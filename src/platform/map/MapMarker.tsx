import { type ReactElement, use, useRef, useState } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { Callout, type MapMarker as PhoneMarker, type MapMarkerProps as PhoneProps } from 'react-native-maps';
import type { Position } from '../permissions/position';
import { ImageMarker } from './ImageMarker';
import { IsScreenReaderOnContext } from './isScreenReaderOn';
import { toLatLng } from './toLatLng';

export interface MapMarkerProps {
  place: Position;
  image: ImageSourcePropType;
  title: string;
  /** Places the centre of the image on the position, not its lower edge. */
  isCentred?: boolean;
  /** Whether screen readers can reach the marker. */
  accessible?: boolean;
  /**
   * Shown above the pressed marker instead of its title. It can't contain buttons, as it is one itself.
   * Screen readers can't reach it: for them, a press on the marker also presses the callout.
   */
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
  const isScreenReaderOn = use(IsScreenReaderOnContext);
  const marker = useRef<PhoneMarker>(null);
  const [isPressed, setIsPressed] = useState(false);
  const isCalloutNew = useRef(true);

  /** Later presses open it without help. A later layout, e.g. after a new search, must not open it. */
  const openNewCallout = () => {
    if (!isCalloutNew.current) return;
    isCalloutNew.current = false;
    // It can be shown one frame after its layout.
    requestAnimationFrame(() => {
      // iPhones selected the marker when it was pressed, and ignore a second selection.
      marker.current?.hideCallout();
      marker.current?.showCallout();
    });
  };

  return (
    <ImageMarker
      ref={marker}
      accessibilityLabel={accessible ? title : undefined}
      accessible={accessible}
      anchor={isCentred ? middle : undefined}
      coordinate={toLatLng(place)}
      image={image as PhoneProps['image']}
      onPress={() => {
        onPress?.();
        if (isScreenReaderOn) onPressCallout?.();
        else setIsPressed(true);
      }}
      title={callout && !isScreenReaderOn ? undefined : title}
      tracksViewChanges={false}
    >
      {/* Rendered after the press, as hundreds would be slow. */}
      {callout && isPressed && (
        <Callout onPress={onPressCallout}>
          <View onLayout={openNewCallout}>{callout}</View>
        </Callout>
      )}
    </ImageMarker>
  );
};
