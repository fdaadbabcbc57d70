import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { isOverlayOpen } from '@/platform/accessibility/openOverlays';
import { moveScreenReader } from '@/platform/accessibility/screenReader';

/** Longer than the opening animations: TalkBack ignores a view that is still off the screen. */
const OPENING_DELAY = 500;

/** `hidden` within the other pages of a flow and within a closed panel, `covered` under an open panel. */
export const PageStateContext = createContext<'shown' | 'covered' | 'hidden'>('shown');

let pending: ReturnType<typeof setTimeout> | undefined;
let pressedTab: string | undefined;
let lastPress: { view: ViewInstance; screen?: object } | undefined;

/** Screen readers stay on the button of a tab that opens by a press, as in other apps. */
export const keepFocusOnTab = (routeKey: string) => {
  pressedTab = routeKey;
};

/** Ignores presses in sheets and in the tour: screen readers return to the button that opened the sheet. */
export const rememberPress = (view: ViewInstance, screen?: object) => {
  if (!isOverlayOpen()) lastPress = { view, screen };
};

/** A removed view has no size, nor has one within a hidden page of a flow. */
const isDisplayed = (view: ViewInstance) => view.getBoundingClientRect().width > 0;

/**
 * Props for the view around the title of a screen, or of a page of a flow. Screen readers move to it when the
 * page opens. When the customer returns from another screen or panel, they move to what was pressed last on the
 * page or, if that is gone, to the title. If several titles are shown at once, they move to the last.
 */
export const useTitleFocus = () => {
  const title = useRef<ViewInstance>(null);
  const pressed = useRef<ViewInstance>(null);
  const navigation = use(NavigationContext);
  const routeKey = use(NavigationRouteContext)?.key;
  const page = use(PageStateContext);
  const isOnTop = useIsOnTop();
  const state = page === 'shown' && !isOnTop ? 'covered' : page;

  useEffect(() => {
    if (state === 'hidden') pressed.current = null;
    if (state !== 'shown') return;
    clearTimeout(pending);
    // Forgets a press on the previous page of the flow, or in the panel.
    if (lastPress && lastPress.screen === navigation) lastPress = undefined;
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
      if (lastPress && lastPress.screen === navigation) pressed.current = lastPress.view;
    };
  }, [state, navigation, routeKey]);

  return { ref: title, accessible: true } as const;
};
