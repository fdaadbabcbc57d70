const handlers: (() => boolean)[] = [];

document.addEventListener('keydown', (event) => {
  if (event.key === 'Escape' && !event.defaultPrevented) handlers.findLast((handler) => handler());
});

/** Escape stands for the back button. */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
};
