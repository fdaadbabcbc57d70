import { useEffect, useState } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useScreenOptions } from '@/core/navigation/useScreenOptions';
import { useSlide } from '@/platform/motion/slide';
import { paintStatusBar } from '@/platform/window/statusBar';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { useTouchGuardAfterOverlay } from '@/ui/press/TouchGuard';
import { colors } from '@/ui/theme';

const DURATION = 350;
/** Hides the panel's shadow while the panel is below the screen. */
const MARGIN = 30;

/**
 * State of the panel that covers the whole screen, including the header. The back button closes the panel
 * first.
 */
export const useManagePanel = (hasPanel: boolean) => {
  const setOptions = useScreenOptions();
  const { dimensions } = useFluidLayout();
  const isOnTop = useIsOnTop();
  const [isWanted, setIsWanted] = useState(false);
  const isOpen = isWanted && hasPanel;
  const slid = useSlide(isOpen ? 0 : dimensions.height + MARGIN, DURATION);

  const open = () => setIsWanted(true);
  const close = () => setIsWanted(false);
  useBackHandler(isOpen ? close : undefined);
  useTouchGuardAfterOverlay(isOpen);

  useEffect(() => void setOptions({ headerShown: !isOpen }), [isOpen, setOptions]);

  useEffect(() => {
    if (!isOnTop) return;
    // The app sets the status bar of each new top screen right after this effect, so this has to run later.
    const timer = setTimeout(() => {
      if (isOpen) paintStatusBar('light-content', colors.blue_web);
      else paintStatusBar('dark-content', colors.bk3);
    });
    return () => clearTimeout(timer);
  }, [isOnTop, isOpen]);

  return { isOpen, slid, open, close };
};
