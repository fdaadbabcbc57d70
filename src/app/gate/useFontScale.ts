import { useEffect } from 'react';
import { setIsFontScaling } from '@/access/actions/device';
import { useAppDispatch } from '@/core/state';
import { device } from '@/platform/device';

/** Stores whether the system font is enlarged: screens then use tighter layouts. */
export const useFontScale = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (device.fontScale > 1) dispatch(setIsFontScaling());
  }, [dispatch]);
};
