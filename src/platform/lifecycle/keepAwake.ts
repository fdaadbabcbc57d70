import { useEffect, useId } from 'react';

const ignore = () => {};

/** Keeps the screen on while `isBusy`: once an iPhone is locked, pending calls fail after 30 seconds. */
export const useKeepAwake = (isBusy: boolean) => {
  const tag = useId();

  useEffect(() => {
    if (!isBusy) return;
    // An older native shell may lack the module, which must not keep the app from starting.
    const loading = import('expo-keep-awake');
    // Android rejects both while the app closes.
    loading.then(({ activateKeepAwakeAsync }) => activateKeepAwakeAsync(tag)).catch(ignore);
    return () => void loading.then(({ deactivateKeepAwake }) => deactivateKeepAwake(tag)).catch(ignore);
  }, [isBusy, tag]);
};
