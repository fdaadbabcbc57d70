import { createContext, type PropsWithChildren, use, useEffect, useMemo, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { isTablet } from '@/core/configuration/native';
import { getUseMockData } from '@/core/demo/selectors';
import { useAppSelector } from '@/core/state';
import { device } from '@/platform/device';
import { getScreenSize } from '@/platform/screenSize';
import {
  calculateWindowFormat,
  checkIsTabletView,
  getOrientation,
  type Orientation,
  type Size,
  type WindowFormat,
  WindowFormats,
} from './windowFormat';

interface FluidLayout {
  dimensions: Size;
  isTabletDevice: boolean;
  isTabletView: boolean;
  orientation: Orientation;
  windowFormat: WindowFormat;
  /** The system's font is enlarged: screens use a tighter layout. */
  isFontScaling?: boolean;
}

const measure = (windowSize: Size, screenSize: Size) => {
  const orientation = getOrientation(screenSize);
  const windowFormat = calculateWindowFormat({ windowSize, screenSize });
  return { orientation, windowFormat, isTabletView: checkIsTabletView({ windowFormat, orientation }) };
};

const atStart = (): FluidLayout => {
  const { width, height } = Dimensions.get('window');
  const dimensions = { width, height };
  const measured = { ...measure(dimensions, getScreenSize()), dimensions };
  return isTablet()
    ? { ...measured, isTabletDevice: true }
    : { ...measured, isTabletDevice: false, isTabletView: false, windowFormat: WindowFormats.fullscreen };
};

export const defaultFluidLayoutContextValue = atStart();

export const FluidLayoutContext = createContext(defaultFluidLayoutContextValue);

export const useFluidLayout = () => use(FluidLayoutContext);

/** Tablets follow the size of the window. On phones only `orientation` and `windowFormat` change. */
export const FluidLayoutProvider = ({ children }: PropsWithChildren) => {
  const [dimensions, setDimensions] = useState(defaultFluidLayoutContextValue.dimensions);
  const [isTabletView, setIsTabletView] = useState(defaultFluidLayoutContextValue.isTabletView);
  const [orientation, setOrientation] = useState(defaultFluidLayoutContextValue.orientation);
  const [windowFormat, setWindowFormat] = useState(defaultFluidLayoutContextValue.windowFormat);
  const isFontScaling = useAppSelector(({ auth }) => auth.isFontScaling ?? false);
  const isDemo = useAppSelector(getUseMockData);
  const isAndroid = device.os === 'android';

  const updateLayout = ({ width, height }: Size) => {
    const measured = measure({ width, height }, getScreenSize());
    setOrientation(measured.orientation);
    setWindowFormat(measured.windowFormat);
    if (!isTablet()) return;
    setIsTabletView(measured.isTabletView);
    setDimensions((prev) => (prev.width === width && prev.height === height ? prev : { width, height }));
  };

  useEffect(() => {
    if (isAndroid) return;
    const subscription = Dimensions.addEventListener('change', ({ window }: { window: Size }) =>
      updateLayout(window),
    );
    return () => subscription.remove();
  }, [isAndroid]);

  // Nearly every component reads this context: keep the same object until a part of it changes.
  const layout = useMemo(
    () => ({
      dimensions,
      isTabletView,
      orientation,
      windowFormat,
      isFontScaling,
      isTabletDevice: isTablet(),
    }),
    [dimensions, isTabletView, orientation, windowFormat, isFontScaling],
  );

  return (
    <View
      style={styles.window}
      onLayout={isAndroid ? ({ nativeEvent }) => updateLayout(nativeEvent.layout) : undefined}
    >
      <FluidLayoutContext value={layout}>
        <View style={[dimensions, (isAndroid || isDemo) && styles.fitted]}>{children}</View>
      </FluidLayoutContext>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1 },
  /** Android's system bars and the demo banner take a part of the window. */
  fitted: { flexShrink: 1, maxWidth: '100%' },
});
