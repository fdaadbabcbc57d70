import { device } from '@/platform/device';
import { getScreenSize } from '@/platform/window/screenSize';

export const Orientations = { landscape: 'landscape', portrait: 'portrait' } as const;
export type Orientation = keyof typeof Orientations;

const WindowFormats = {
  small: 'small',
  half: 'half',
  medium: 'medium',
  fullscreen: 'fullscreen',
} as const;
export type WindowFormat = keyof typeof WindowFormats;

export interface Size {
  width: number;
  height: number;
}

export const getOrientation = ({ width, height }: Size): Orientation =>
  width < height ? Orientations.portrait : Orientations.landscape;

/** Depends on the share of the screen's width that the window takes. */
export const calculateWindowFormat = ({
  windowSize,
  screenSize,
}: {
  windowSize: Size;
  screenSize: Size;
}): WindowFormat => {
  if (windowSize.width === screenSize.width) return WindowFormats.fullscreen;
  const share = (windowSize.width * 100) / screenSize.width;
  if (share > 55) return WindowFormats.medium;
  return share < 45 ? WindowFormats.small : WindowFormats.half;
};

/** Only meaningful on tablets: phones never use the tablet layout. */
export const checkIsTabletView = ({
  windowFormat,
  orientation,
}: {
  windowFormat: WindowFormat;
  orientation: Orientation;
}) =>
  orientation === Orientations.portrait ? device.os === 'android' : windowFormat !== WindowFormats.small;

/** Height of Android's navigation bar. */
export const getBottomBarNavigationHeight = (height: number) =>
  device.os === 'android' ? getScreenSize().height - height : 0;
