import { createContext, type PropsWithChildren, use, useEffect, useMemo, useState } from 'react';
import { Dimensions } from 'react-native';
import { isTablet } from '@/core/configuration/native';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useAppSelector } from '@/core/state';
import { getScreenSize } from '@/platform/window/screenSize';
import { useBars } from '@/platform/window/systemBars';
import {
  calculateWindowFormat,
  checkIsTabletView,
  getOrientation,
  type Orientation,
  type Size,
  type WindowFormat,
} from './windowFormat';

interface FluidLayout {
  /** Size of the window, without the system bars at its sides. */
  dimensions: Size;
  isTabletDevice: boolean;
  isTabletView: boolean;
  orientation: Orientation;
  windowFormat: WindowFormat;
  /** The system's font is enlarged: screens use a tighter layout. */
  isFontScaling?: boolean;
}

/** Phones have the phone layout at any size, also unfolded. */
const measureLayout = (): FluidLayout => {
  const { width, height } = Dimensions.get('window');
  const dimensions = { width, height };
  const screenSize = getScreenSize();
  const orientation = getOrientation(screenSize);
  const windowFormat = calculateWindowFormat({ windowSize: dimensions, screenSize });
  const isTabletDevice = isTablet();
  const isTabletView = isTabletDevice && checkIsTabletView({ windowFormat, orientation });
  return { dimensions, orientation, windowFormat, isTabletDevice, isTabletView };
};

const FluidLayoutContext = createContext(measureLayout());

export const useFluidLayout = () => use(FluidLayoutContext);

/** Follows the size of the window. Nearly every component re-renders when it changes. */
export const FluidLayoutProvider = ({ children }: PropsWithChildren) => {
  const [measured, setMeasured] = useState(measureLayout);
  const isFontScaling = useAppSelector(({ auth }) => auth.isFontScaling ?? false);
  const { left, right } = useBars();

  useEffect(() => {
    const update = () =>
      setMeasured((known) => {
        const latest = measureLayout();
        return isDeepEqual(known, latest) ? known : latest;
      });
    const subscription = Dimensions.addEventListener('change', update);
    // The size may have changed before the subscription.
    update();
    return () => subscription.remove();
  }, []);

  const layout = useMemo(() => {
    const { width, height } = measured.dimensions;
    return { ...measured, dimensions: { width: width - left - right, height }, isFontScaling };
  }, [measured, left, right, isFontScaling]);

  return <FluidLayoutContext value={layout}>{children}</FluidLayoutContext>;
};
