import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { getTopRoute, onNavigate } from '@/core/navigation/navigator';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { isOverlayOpen } from '@/platform/accessibility/openOverlays';
import { moveScreenReader } from '@/platform/accessibility/screenReader';

/** Longer than the opening animations: TalkBack ignores a view that is still off the screen. */
const OPENING_DELAY = 500;

/** `hidden` in other tabs, in other pages of a flow and in a closed panel, `covered` under an open panel. */
export const PageStateContext = createContext<'shown' | 'covered' | 'hidden'>('shown');

/** The `pressed` refs of all titles that are shown now. */
const shownRefs = new Set<RefObject<ViewInstance | null>>();
let pending: ReturnType<typeof setTimeout> | undefined;
let pressedTab: string | undefined;

/** Screen readers stay on the button of a tab that opens by a press, as in other apps. */
export const keepFocusOnTab = (routeKey: string) => {
  pressedTab = routeKey;
};

/** Ignores presses in sheets and in the tour: screen readers return to the button that opened the sheet. */
export const rememberPress = (view: ViewInstance) => {
  if (isOverlayOpen()) return;
  for (const pressed of shownRefs) pressed.current = view;
};

/** A removed view has no size, nor has one within a hidden page of a flow. */
const isDisplayed = (view: ViewInstance) => view.getBoundingClientRect().width > 0;

/**
 * Props for the view around the title of a screen, or of a page of a flow. Screen readers move to it when the
 * page opens, also by a link or to edit what a summary shows. When the customer goes back from another screen or
 * panel, they move to what was pressed last on the page or, if that is gone, to the title. If several titles are
 * shown at once, they move to the last.
 */
export const useTitleFocus = () => {
  const title = useRef<ViewInstance>(null);
  const pressed = useRef<ViewInstance>(null);
  const routeKey = use(NavigationRouteContext)?.key;
  const page = use(PageStateContext);
  const isShown = useIsOnTop() && page === 'shown';

  useEffect(() => {
    if (page === 'hidden') pressed.current = null;
  }, [page]);

  useEffect(
    () =>
      onNavigate(() => {
        if (getTopRoute()?.key === routeKey) pressed.current = null;
      }),
    [routeKey],
  );

  useEffect(() => {
    if (!isShown) return;
    shownRefs.add(pressed);
    clearTimeout(pending);
    const isTabPressed = routeKey !== undefined && routeKey === pressedTab;
    pressedTab = undefined;
    const moveFocus = () => {
      const target = pressed.current && isDisplayed(pressed.current) ? pressed.current : title.current;
      if (target) moveScreenReader(target);
    };
    const timer = isTabPressed ? undefined : setTimeout(moveFocus, OPENING_DELAY);
    pending = timer;
    return () => {
      clearTimeout(timer);
      shownRefs.delete(pressed);
    };
  }, [isShown, routeKey]);

  return { ref: title, accessible: true } as const;
};
