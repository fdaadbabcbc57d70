const handlers: (() => boolean)[] = [];

const press = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.isComposing) return;
  // Browsers would close an alert, which is left by its buttons only.
  event.preventDefault();
  if (!document.querySelector('dialog')) handlers.findLast((handler) => handler());
};

// Heard before the text fields, which keep their keys to themselves.
document.addEventListener('keydown', press, { capture: true });

/** Escape stands for the back button. */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
};
