/** How far under the middle of the map a place must stand to have that much room above it. */
export const getOffset = (roomAbove: number, height: number) =>
  Math.max(0, Math.min(roomAbove, height) - height / 2);
