import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';

/** The height of the navigator's header, also while it is hidden: the page under it must not jump. */
export const useStableHeaderHeight = (isShown: boolean) => {
  const height = useHeaderHeight();
  const [space, setSpace] = useState(height);
  if (isShown && height > 0 && height !== space) setSpace(height);
  return space;
};
