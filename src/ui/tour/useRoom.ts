import { useWindowDimensions, type View } from 'react-native';
import { useBars } from '@/platform/systemBars';
import type { LayoutRectangle } from './getTooltipPosition';

/** The part of the window that the system's bars leave to the app; the tour places everything within it. */
export const useRoom = () => {
  const window = useWindowDimensions();
  const { top, right, bottom, left } = useBars();

  const measure = (element: View | null, tell: (frame: LayoutRectangle) => void) =>
    element?.measureInWindow((x, y, width, height) => tell({ x: x - left, y: y - top, width, height }));

  return { width: window.width - left - right, height: window.height - top - bottom, measure };
};
