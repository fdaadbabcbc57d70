/** Runs `run` after the next frame is painted; an effect may run before that. */
export const afterNextPaint = (run: () => void) => {
  requestAnimationFrame(() => setTimeout(run));
};
