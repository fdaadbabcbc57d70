import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/ui/theme';

interface Props {
  /** The side of the square drawing, in which the window is cut. */
  width: number;
  isLoading: boolean;
  strokeWidth?: number;
}

const OPACITY = 0.4;
const SPINNER = 'rgba(255, 255, 255, 0.5)';
const FRAME = 255;
const [NEAR, FAR] = [20, 235];
const RADIUS = 5.7;
const ARM = 46.2 - RADIUS;

const turn = (x: number, y: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${x * RADIUS} ${y * RADIUS}`;

const side = FAR - NEAR - 2 * RADIUS;
const opening = [
  `M${NEAR + RADIUS} ${NEAR}h${side}${turn(1, 1)}v${side}${turn(-1, 1)}`,
  `h${-side}${turn(-1, -1)}v${-side}${turn(1, -1)}z`,
].join('');

const brackets = [
  `M${NEAR} ${NEAR + RADIUS + ARM}v${-ARM}${turn(1, -1)}h${ARM}`,
  `M${FAR - RADIUS - ARM} ${NEAR}h${ARM}${turn(1, 1)}v${ARM}`,
  `M${FAR} ${FAR - RADIUS - ARM}v${ARM}${turn(-1, 1)}h${-ARM}`,
  `M${NEAR + RADIUS + ARM} ${FAR}h${-ARM}${turn(-1, -1)}v${-ARM}`,
].join('');

/** Dims the camera image around the window for the code. */
export const QrcodeMask = ({ width, isLoading, strokeWidth = 2 }: Props) => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    <View style={styles.band} />
    <View style={styles.row}>
      <View style={styles.band} />
      <Svg height={width} viewBox={`0 0 ${FRAME} ${FRAME}`} width={width}>
        <Path
          d={`M0 0h${FRAME}v${FRAME}h${-FRAME}z${opening}`}
          fill={colors.black}
          fillOpacity={OPACITY}
          fillRule="evenodd"
        />
        <Path
          d={brackets}
          fill="none"
          stroke={isLoading ? colors.blue_web : colors.white}
          strokeWidth={strokeWidth}
        />
      </Svg>
      <View style={styles.band} />
    </View>
    <View style={styles.band} />
    {isLoading && <ActivityIndicator color={SPINNER} size={64} style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({
  band: { flex: 1, backgroundColor: `rgba(0, 0, 0, ${OPACITY})` },
  row: { flexDirection: 'row' },
});
