export { Marker as ImageMarker } from 'react-native-maps';
