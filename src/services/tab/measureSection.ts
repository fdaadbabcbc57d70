import { getView } from '@/ui/theme';

/** Between sections that stand side by side. */
export const SECTION_GAP = 14;

const { spacingNormal } = getView();

interface Options {
  /** Between the margins of the page. */
  room: number;
  columns: number;
  isHalf: boolean;
}

/** How wide a section is, and each of the cards that fill its rows. */
export const measureSection = ({ room, columns, isHalf }: Options) => {
  const width = isHalf ? (room - SECTION_GAP) / 2 : room;
  const exact = (width - (columns - 1) * spacingNormal) / columns;
  // A hair too wide, and the last card of the row has no room.
  return { width, cellWidth: Math.floor(exact * 10) / 10 };
};
