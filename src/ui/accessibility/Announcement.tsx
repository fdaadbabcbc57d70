import { useEffect, useRef } from 'react';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { announce } from '@/platform/accessibility/announce';

/** Announces a live text on iPhones, once its screen is on top. Other devices do that by themselves. */
export const Announcement = ({ text }: { text: string }) => {
  const isOnTop = useIsOnTop();
  const announced = useRef('');

  useEffect(() => {
    if (!isOnTop || text === announced.current) return;
    announced.current = text;
    if (text) announce(text);
  }, [isOnTop, text]);

  return null;
};
