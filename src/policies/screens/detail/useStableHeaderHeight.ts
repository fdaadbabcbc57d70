import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';

/**
 * Returns the last height of the navigator's header while the header is hidden, so that the page doesn't
 * jump.
 */
export const useStableHeaderHeight = (isShown: boolean) => {
  const height = useHeaderHeight();
  const [space, setSpace] = useState(height);
  if (isShown && height > 0 && height !== space) setSpace(height);
  return space;
};
