import { useEffect } from 'react';
import { SET_IS_FONT_SCALING } from '@/access/actionTypes';
import { useAppDispatch } from '@/core/state';
import { device } from '@/platform/device';

/** Remembers that the system's font is enlarged, so that screens tighten their layouts. */
export const useFontScale = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (device.fontScale > 1) dispatch({ type: SET_IS_FONT_SCALING });
  }, [dispatch]);
};
