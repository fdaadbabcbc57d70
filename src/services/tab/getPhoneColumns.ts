import { device } from '@/platform/device';
import { getCellWidth } from '@/ui/layout/getCellWidth';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { fonts, getView } from '@/ui/theme';

/** Width of "Prenotazione", the longest word in a title, as a multiple of the font size. */
const LONGEST_WORD = 5.5;

/** Smallest scale of the longest word. It doesn't shrink if the customer has chosen a larger font. */
const MIN_SCALE = 0.93;

const TILE_PADDING = 8;

/** Three tiles in a row, or two if the longest word doesn't fit into a third. */
export const getPhoneColumns = (windowWidth: number) => {
  const tile = getCellWidth(windowWidth - 2 * getView().paddingCorner, 3);
  const fontScale = Math.min(device.fontScale, maxTitleFontScale);
  const word = LONGEST_WORD * fonts.h5Size * fontScale * (fontScale > 1 ? 1 : MIN_SCALE);
  return tile - 2 * TILE_PADDING < word ? 2 : 3;
};
