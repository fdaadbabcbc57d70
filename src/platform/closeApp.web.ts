/** A browser closes only the windows that a page has opened. */
export const closeApp = () => {
  window.close();
  return window.closed;
};
