import { useState } from 'react';

/**
 * The last loaded value while a reload runs; undefined until the first load ends. `value` must keep its
 * identity between renders (memoise it), or React throws "Too many re-renders".
 */
export const useLastLoaded = <Value>(value: Value, isLoading: boolean): Value | undefined => {
  const [lastLoaded, setLastLoaded] = useState<{ value: Value }>();
  if (!isLoading && lastLoaded?.value !== value) setLastLoaded({ value });
  return isLoading ? lastLoaded?.value : value;
};
