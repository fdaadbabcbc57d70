import { type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import PhoneMapView, { PROVIDER_GOOGLE } from 'react-native-maps';
import type { Position } from '../permissions/position';
import { getOffset } from './getOffset';
import { IsScreenReaderOnContext, useIsScreenReaderOn } from './isScreenReaderOn';
import { toLatLng } from './toLatLng';

export interface MapHandle {
  /** Keeps the zoom level. The position is centred, or lower if its callout needs `roomAbove`. */
  moveTo: (place: Position, roomAbove?: number) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** Only the initial centre, unless `isStill`. */
  centre: Position;
  /** Latitude and longitude shown, in degrees. */
  span: number;
  /** The map ignores touches, which reach its parent instead. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const MapView = ({
  ref,
  centre,
  span,
  isStill = false,
  style,
  children,
}: PropsWithChildren<MapViewProps>) => {
  const map = useRef<PhoneMapView>(null);
  const height = useRef(0);
  const isScreenReaderOn = useIsScreenReaderOn();
  const region = { ...toLatLng(centre), latitudeDelta: span, longitudeDelta: span };

  const findCentre = async (place: Position, roomAbove: number) => {
    const offset = getOffset(roomAbove, height.current);
    const centre = toLatLng(place);
    if (offset === 0 || !map.current) return centre;
    // Both at once, as the map may be moving: an iPhone centres the pressed marker by itself.
    const [top, below] = await Promise.all([
      map.current.coordinateForPoint({ x: 0, y: 0 }),
      map.current.coordinateForPoint({ x: 0, y: offset }),
    ]);
    return {
      latitude: centre.latitude + top.latitude - below.latitude,
      longitude: centre.longitude + top.longitude - below.longitude,
    };
  };

  const moveTo = async (place: Position, roomAbove = 0) => {
    const center = await findCentre(place, roomAbove).catch(() => toLatLng(place));
    map.current?.animateCamera({ center });
  };
  useImperativeHandle(ref, () => ({ moveTo }));

  return (
    <View
      onLayout={({ nativeEvent }) => void (height.current = nativeEvent.layout.height)}
      pointerEvents={isStill ? 'none' : 'auto'}
      style={style}
    >
      <PhoneMapView
        {...(isStill ? { liteMode: true, region } : { initialRegion: region })}
        ref={map}
        accessible={false}
        // Without a maximum, iPhones take 0, and a minimum above the maximum ends the app.
        maxZoomLevel={20}
        minZoomLevel={6}
        moveOnMarkerPress={false}
        provider={PROVIDER_GOOGLE}
        style={StyleSheet.absoluteFill}
        toolbarEnabled={false}
        userInterfaceStyle="light"
      >
        <IsScreenReaderOnContext value={isScreenReaderOn}>{children}</IsScreenReaderOnContext>
      </PhoneMapView>
    </View>
  );
};
