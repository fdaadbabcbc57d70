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
  bubble: Size;
}

/** Minimum distance of the arrow from the tooltip's rounded corners. */
const CORNER = 10;

/** If both limits can't be met, `least` wins. */
const clamp = (least: number, wanted: number, most: number) => Math.max(least, Math.min(wanted, most));

/** Places the tooltip beside its element, always completely inside the window. */
export const getTooltipPosition = ({
  window,
  anchor,
  bubble,
  placement,
  displayInsets,
  arrowSize,
}: Scene) => {
  const foot = anchor.y + anchor.height;
  const room = {
    top: anchor.y - arrowSize.height - displayInsets.top,
    bottom: window.height - displayInsets.bottom - foot - arrowSize.height,
  };
  const other = placement === 'top' ? 'bottom' : 'top';
  const side = room[placement] < bubble.height && room[other] >= bubble.height ? other : placement;

  const centre = anchor.x + anchor.width / 2;
  const left = clamp(
    displayInsets.left,
    centre - bubble.width / 2,
    window.width - displayInsets.right - bubble.width,
  );
  const top = clamp(
    displayInsets.top,
    side === 'top' ? anchor.y - arrowSize.height - bubble.height : foot + arrowSize.height,
    window.height - displayInsets.bottom - bubble.height,
  );
  const arrowLeft = clamp(
    CORNER,
    centre - left - arrowSize.width / 2,
    bubble.width - CORNER - arrowSize.width,
  );
  return { side, left, top, arrowLeft };
};
