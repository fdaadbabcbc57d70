import type { Size } from '@/ui/layout/windowFormat';
import type { TooltipProps } from './steps/baseTooltip';

export interface LayoutRectangle extends Size {
  x: number;
  y: number;
}

interface Scene extends Pick<TooltipProps, 'placement' | 'displayInsets' | 'arrowSize'> {
  window: Size;
  /** Layout of the highlighted element. */
  anchor: LayoutRectangle;
  tooltip: Size;
}

/** Minimum distance of the arrow from the tooltip's rounded corners. */
const CORNER = 10;

/** If both limits can't be met, `least` wins. */
const clamp = (least: number, wanted: number, most: number) => Math.max(least, Math.min(wanted, most));

/** Places the tooltip beside its element, always completely inside the window. */
export const getTooltipPosition = ({
  window,
  anchor,
  tooltip,
  placement,
  displayInsets,
  arrowSize,
}: Scene) => {
  const foot = anchor.y + anchor.height;
  const room = {
    top: anchor.y - arrowSize.height - displayInsets.top,
    bottom: window.height - displayInsets.bottom - foot - arrowSize.height,
  };
  const opposite = placement === 'top' ? 'bottom' : 'top';
  const side = room[placement] < tooltip.height && room[opposite] >= tooltip.height ? opposite : placement;

  const centre = anchor.x + anchor.width / 2;
  const left = clamp(
    displayInsets.left,
    centre - tooltip.width / 2,
    window.width - displayInsets.right - tooltip.width,
  );
  const top = clamp(
    displayInsets.top,
    side === 'top' ? anchor.y - arrowSize.height - tooltip.height : foot + arrowSize.height,
    window.height - displayInsets.bottom - tooltip.height,
  );
  const arrowLeft = clamp(
    CORNER,
    centre - left - arrowSize.width / 2,
    tooltip.width - CORNER - arrowSize.width,
  );
  return { side, left, top, arrowLeft };
};
