import { getView } from '@/ui/theme';

const { spacingNormal } = getView();

/** Width with which `columns` cards fill the room side by side. */
export const getCellWidth = (room: number, columns: number) => {
  const exact = (room - (columns - 1) * spacingNormal) / columns;
  // Rounded down: the last card would wrap if the cards were a fraction too wide.
  return Math.floor(exact * 10) / 10;
};
