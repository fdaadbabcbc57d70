import { device } from '@/platform/device';
import { getCellWidth } from '@/ui/layout/getCellWidth';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { fonts, getView } from '@/ui/theme';

/** Width of "Prenotazione", the longest word in a title, as a multiple of the font size. */
const LONGEST_WORD = 5.5;

const TILE_PADDING = 8;

/** Three tiles in a row, or two if the longest word doesn't fit into a third. */
export const getPhoneColumns = (windowWidth: number) => {
  const tile = getCellWidth(windowWidth - 2 * getView().paddingCorner, 3);
  const fontSize = fonts.h5Size * Math.min(device.fontScale, maxTitleFontScale);
  return tile - 2 * TILE_PADDING < LONGEST_WORD * fontSize ? 2 : 3;
};
