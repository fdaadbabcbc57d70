/** A browser only closes windows that were opened by a script. */
export const closeApp = () => {
  window.close();
  return window.closed;
};
