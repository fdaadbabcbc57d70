import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { getBriefing } from '../selectors';

/**
 * Closing the form resets the draft while its screens are still animating out; until they are gone, this
 * returns the last draft.
 */
export const useBriefing = () => {
  const briefing = useAppSelector(getBriefing);
  const [last, setLast] = useState(briefing);
  if (briefing && briefing !== last) setLast(briefing);
  return briefing ?? last;
};
