import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

const ignore = () => {};

/** Keeps the screen on while `isBusy`: once an iPhone is locked, pending calls fail after 30 seconds. */
export const useKeepAwake = (isBusy: boolean) => {
  const tag = useId();

  useEffect(() => {
    if (!isBusy) return;
    // Android rejects both while the app closes.
    activateKeepAwakeAsync(tag).catch(ignore);
    return () => void deactivateKeepAwake(tag).catch(ignore);
  }, [isBusy, tag]);
};
