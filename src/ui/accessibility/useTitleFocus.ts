import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { moveScreenReader } from '@/platform/accessibility/screenReader';

/** Longer than the opening animations: TalkBack ignores a title that is still off the screen. */
const OPENING_DELAY = 500;

/** False within hidden pages of a flow, within a closed panel, and under an open one. */
export const IsPageShownContext = createContext(true);

let pending: ReturnType<typeof setTimeout> | undefined;
let pressedTab: string | undefined;

/** Screen readers stay on the button of a tab that opens by a press, as in other apps. */
export const keepFocusOnTab = (routeKey: string) => {
  pressedTab = routeKey;
};

/**
 * Props for the view around the title of a screen, or of a page of a flow. Screen readers move to it when it
 * opens, and when the customer returns to it. If several titles are shown at once, they move to the last.
 */
export const useTitleFocus = () => {
  const title = useRef<ViewInstance>(null);
  const isPageShown = use(IsPageShownContext);
  const routeKey = use(NavigationRouteContext)?.key;
  const isShown = useIsOnTop() && isPageShown;

  useEffect(() => {
    if (!isShown) return;
    clearTimeout(pending);
    const isTabPressed = routeKey !== undefined && routeKey === pressedTab;
    pressedTab = undefined;
    if (isTabPressed) return;
    const timer = setTimeout(() => title.current && moveScreenReader(title.current), OPENING_DELAY);
    pending = timer;
    return () => clearTimeout(timer);
  }, [isShown, routeKey]);

  return { ref: title, accessible: true } as const;
};
