const handlers: (() => boolean)[] = [];

const press = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.isComposing) return;
  // Browsers would close an alert, which must only be closed by its buttons.
  event.preventDefault();
  if (!document.querySelector('dialog')) handlers.findLast((handler) => handler());
};

// In the capture phase, as text fields stop the propagation of their key events.
document.addEventListener('keydown', press, { capture: true });

/** The Escape key acts as the back button. */
export const onHardwareBack = (handler: () => boolean): (() => void) => {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
};
