import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { getBriefing } from '../selectors';

/** The form takes its answers along when it is closed; its screens move out of sight a moment later. */
export const useBriefing = () => {
  const briefing = useAppSelector(getBriefing);
  const [last, setLast] = useState(briefing);
  if (briefing && briefing !== last) setLast(briefing);
  return briefing ?? last;
};
