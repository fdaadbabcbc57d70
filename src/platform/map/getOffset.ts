/** Distance between a position and the middle of the map that leaves `roomAbove` free above the position. */
export const getOffset = (roomAbove: number, height: number) =>
  Math.max(0, Math.min(roomAbove, height) - height / 2);
