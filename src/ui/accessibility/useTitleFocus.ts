import { createContext, use, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { moveScreenReader } from '@/platform/screenReader';

/** Longer than the opening animations: TalkBack ignores a title that is still off the screen. */
const OPENING_DELAY = 500;

/** False within hidden pages of a flow, and within a closed panel. */
export const IsPageShownContext = createContext(true);

let pending: ReturnType<typeof setTimeout> | undefined;

/**
 * Props for the view around the title of a modal, or of a page of a flow. Screen readers move to it when it
 * opens, and when the customer returns to it. If several titles are shown at once, they move to the last.
 */
export const useTitleFocus = () => {
  const title = useRef<ViewInstance>(null);
  const isPageShown = use(IsPageShownContext);
  const isShown = useIsOnTop() && isPageShown;

  useEffect(() => {
    if (!isShown) return;
    clearTimeout(pending);
    const timer = setTimeout(() => title.current && moveScreenReader(title.current), OPENING_DELAY);
    pending = timer;
    return () => clearTimeout(timer);
  }, [isShown]);

  return { ref: title, accessible: true } as const;
};
