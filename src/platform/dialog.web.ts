import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

const CONTROLS = 'a[href], button:enabled, input:enabled, textarea:enabled, [tabindex="0"]';

const open: HTMLElement[] = [];

/** The Tab key goes round among the controls of the window on top. */
document.addEventListener('keydown', (event) => {
  const box = open.at(-1);
  const focused = document.activeElement;
  if (event.key !== 'Tab' || !box || !(box.contains(focused) || focused === document.body)) return;

  event.preventDefault();
  const controls = Array.from(box.querySelectorAll<HTMLElement>(CONTROLS)).filter(
    (control) => !control.closest('[inert]'),
  );
  const place = controls.indexOf(focused as HTMLElement);
  const next = event.shiftKey ? Math.max(place, 0) - 1 : (place + 1) % controls.length;
  controls.at(next)?.focus();
});

export const useDialog = () => {
  const ref = useRef<View>(null);

  useEffect(() => {
    const box = ref.current as unknown as HTMLElement;
    const before = document.activeElement;
    open.push(box);
    // The window itself is no control: it takes the focus without a ring.
    box.style.outline = 'none';
    box.focus({ preventScroll: true });
    return () => {
      open.splice(open.indexOf(box), 1);
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);

  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;
};
