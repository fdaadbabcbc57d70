import { useEffect, useRef, useState } from 'react';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';

/**
 * Opens the explanation at the first visit. Returns true once the customer has come back from it, confirmed
 * or not.
 */
export const useFirstVisitInfo = (isOnTop: boolean) => {
  const isFirst = useAppSelector(({ weather }) => weather.ifFirstTime);
  const [isExplained, setIsExplained] = useState(!isFirst);
  const isOpened = useRef(false);

  useEffect(() => {
    if (isExplained || !isOnTop) return;
    if (isOpened.current) return setIsExplained(true);
    isOpened.current = true;
    navigateTo(Screens.infoWeather);
  }, [isExplained, isOnTop]);

  return isExplained;
};
