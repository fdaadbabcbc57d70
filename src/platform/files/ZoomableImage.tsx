import { Image, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

export interface ZoomableImageProps {
  uri: string;
  label: string;
  onLoad: () => void;
  onError: () => void;
}

const MAX_SCALE = 4;

/** Pinch to zoom, drag to move, double tap to reset. */
export const ZoomableImage = ({ uri, label, onLoad, onError }: ZoomableImageProps) => {
  const scale = useSharedValue(1);
  const pinchedFrom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const size = useSharedValue({ width: 0, height: 0 });

  /** Keeps part of the image visible. */
  const within = (offset: number, length: number) => {
    'worklet';
    const most = (Math.max(scale.get() - 1, 0) * length) / 2;
    return Math.min(Math.max(offset, -most), most);
  };

  const moveBy = (changeX: number, changeY: number) => {
    'worklet';
    x.set(within(x.get() + changeX, size.get().width));
    y.set(within(y.get() + changeY, size.get().height));
  };

  const reset = () => {
    'worklet';
    scale.set(withTiming(1));
    x.set(withTiming(0));
    y.set(withTiming(0));
  };

  const pinch = Gesture.Pinch()
    .onStart(() => pinchedFrom.set(scale.get()))
    .onUpdate((event) => {
      scale.set(Math.min(pinchedFrom.get() * event.scale, MAX_SCALE));
      moveBy(0, 0);
    })
    .onEnd(() => {
      if (scale.get() < 1) reset();
    });

  const pan = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => {
      moveBy(changeX, changeY);
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => reset());

  const zoomed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <Animated.View
        onLayout={({ nativeEvent }) => size.set(nativeEvent.layout)}
        style={[styles.place, zoomed]}
      >
        <Image
          accessibilityLabel={label}
          accessible
          onError={onError}
          onLoad={onLoad}
          resizeMode="contain"
          source={{ uri }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ place: { flex: 1 } });
