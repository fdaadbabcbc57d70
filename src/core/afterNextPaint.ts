/** An effect may run before what it belongs to is seen; this runs something once it is. */
export const afterNextPaint = (run: () => void) => {
  requestAnimationFrame(() => setTimeout(run));
};
