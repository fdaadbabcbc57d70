import { type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import PhoneMapView, { PROVIDER_GOOGLE } from 'react-native-maps';
import type { Position } from '../position';

export interface MapHandle {
  /** Keeps the zoom. */
  moveTo: (place: Position) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** A map that can be moved only opens there. */
  centre: Position;
  /** How many degrees it shows, from side to side and from top to bottom. */
  span: number;
  /** Touches go to whatever holds it. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const toPlace = ({ lat, lng }: Position) => ({ latitude: lat, longitude: lng });

/** What lies on it is drawn once the map is there. */
export const MapView = ({
  ref,
  centre,
  span,
  isStill = false,
  style,
  children,
}: PropsWithChildren<MapViewProps>) => {
  const map = useRef<PhoneMapView>(null);
  const region = { ...toPlace(centre), latitudeDelta: span, longitudeDelta: span };

  useImperativeHandle(
    ref,
    () => ({ moveTo: (place) => map.current?.animateCamera({ center: toPlace(place) }) }),
    [],
  );

  return (
    <View pointerEvents={isStill ? 'none' : 'auto'} style={style}>
      <PhoneMapView
        {...(isStill ? { liteMode: true, region } : { initialRegion: region })}
        ref={map}
        accessible={false}
        minZoomLevel={6}
        moveOnMarkerPress={false}
        provider={PROVIDER_GOOGLE}
        style={StyleSheet.absoluteFill}
        toolbarEnabled={false}
      >
        {children}
      </PhoneMapView>
    </View>
  );
};
