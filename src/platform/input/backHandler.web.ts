interface Handler {
  (): boolean;
}

const handlers = new Set<Handler>();

const press = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.isComposing) return;
  // Browsers would close an alert, which must only be closed by its buttons.
  event.preventDefault();
  if (!document.querySelector('dialog')) [...handlers].findLast((handler) => handler());
};

// In the capture phase, as text fields stop the propagation of their key events.
document.addEventListener('keydown', press, { capture: true });

/** The Escape key acts as the back button. Like Android's, it keeps the same function only once. */
export const BackHandler = {
  addEventListener: (_: 'hardwareBackPress', handler: Handler) => {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  },
};
