import { Image, StyleSheet, View } from 'react-native';
import type { MapViewProps } from './MapView';

const WATER = '#B5DCF2';
const PARK = '#CDE8C4';
const HOUSES = '#E9E6DF';

const avenues = 'M-20 262 L420 150 L820 214 M250 -20 L452 420';
const streets = [
  'M-20 112 L340 62 L820 128',
  'M-20 348 L420 260 L820 318',
  'M60 -20 L190 420',
  'M360 -20 L572 420',
  'M520 -20 L700 420',
  'M640 -20 L790 420',
  'M140 200 L390 410',
].join(' ');

/** A quarter of no town in particular: the preview asks nobody for a map. */
const Ground = () => (
  <svg
    aria-hidden
    preserveAspectRatio="xMidYMid slice"
    style={{ height: '100%', position: 'absolute', width: '100%' }}
    viewBox="0 0 800 400"
  >
    <rect fill={HOUSES} height="400" width="800" />
    <path d="M372 -20 L520 -20 L604 150 L452 138 Z" fill={PARK} />
    <path d="M-20 300 L170 262 L236 420 L-20 420 Z" fill={PARK} />
    <path d="M820 250 Q690 270 640 420" fill="none" stroke={WATER} strokeWidth="34" />
    <g fill="none" stroke="#FFFFFF">
      <path d={streets} strokeWidth="7" />
      <path d={avenues} strokeWidth="14" />
    </g>
  </svg>
);

/** Where a marker's tip stands. */
const share = (distance: number, span: number) => `${50 + (100 * distance) / span}%` as const;

export const MapView = ({ centre, span, markers, style }: MapViewProps) => (
  <View style={[styles.map, style]}>
    <Ground />
    {markers.map(({ image, label, latitude, longitude }) => (
      <View
        key={`${latitude} ${longitude} ${label}`}
        style={[
          styles.marker,
          {
            bottom: share(latitude - centre.latitude, span),
            left: share(longitude - centre.longitude, span),
          },
        ]}
      >
        <Image accessibilityLabel={label} source={image} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  marker: { position: 'absolute', transform: [{ translateX: '-50%' }] },
});
