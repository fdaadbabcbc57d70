import { useWindowDimensions, type ViewInstance } from 'react-native';
import { useBars } from '@/platform/window/systemBars';
import type { LayoutRectangle } from './getTooltipPosition';

/** Window without the system bars. All layouts of the tour are relative to it. */
export const useTourArea = () => {
  const window = useWindowDimensions();
  const { top, right, bottom, left } = useBars();

  const measure = (element: ViewInstance | null, onMeasured: (layout: LayoutRectangle) => void) =>
    element?.measureInWindow((x, y, width, height) => onMeasured({ x: x - left, y: y - top, width, height }));

  return { width: window.width - left - right, height: window.height - top - bottom, measure };
};
