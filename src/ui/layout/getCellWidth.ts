import { getView } from '@/ui/theme';

const { spacingNormal } = getView();

/** As wide as lets so many cards fill the room side by side. */
export const getCellWidth = (room: number, columns: number) => {
  const exact = (room - (columns - 1) * spacingNormal) / columns;
  // A hair too wide, and the last card of the row has no room.
  return Math.floor(exact * 10) / 10;
};
