import { useState } from 'react';

/**
 * What was there before a reload, until the reload has ended; nothing before the first load has. Pass a value that is
 * a new one only when it has changed, as those of memoised selectors are.
 */
export const useLastLoaded = <Value>(value: Value, isLoading: boolean): Value | undefined => {
  const [kept, setKept] = useState<{ value: Value }>();
  if (!isLoading && kept?.value !== value) setKept({ value });
  return isLoading ? kept?.value : value;
};
