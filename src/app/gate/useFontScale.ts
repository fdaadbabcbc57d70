import { useEffect } from 'react';
import { setIsFontScaling } from '@/access/actions/device';
import { useAppDispatch } from '@/core/state';
import { device } from '@/platform/device';

/** Remembers that the system's font is enlarged, so that screens tighten their layouts. */
export const useFontScale = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (device.fontScale > 1) dispatch(setIsFontScaling());
  }, [dispatch]);
};
