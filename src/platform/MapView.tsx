import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import PhoneMapView, { type MapMarkerProps, Marker, PROVIDER_GOOGLE } from 'react-native-maps';

export interface Place {
  latitude: number;
  longitude: number;
}

export interface MapViewProps {
  centre: Place;
  /** How many degrees it shows, from side to side and from top to bottom. */
  span: number;
  markers: (Place & { image: ImageSourcePropType; label: string })[];
  style?: StyleProp<ViewStyle>;
}

/** A still map: touches go to whatever holds it. */
export const MapView = ({ centre, span, markers, style }: MapViewProps) => (
  <View pointerEvents="none" style={style}>
    <PhoneMapView
      liteMode
      provider={PROVIDER_GOOGLE}
      region={{ ...centre, latitudeDelta: span, longitudeDelta: span }}
      style={StyleSheet.absoluteFill}
      toolbarEnabled={false}
    >
      {markers.map(({ image, label, latitude, longitude }) => (
        <Marker
          key={`${latitude} ${longitude} ${label}`}
          coordinate={{ latitude, longitude }}
          image={image as MapMarkerProps['image']}
          title={label}
          tracksViewChanges={false}
        />
      ))}
    </PhoneMapView>
  </View>
);
