import type { KeyboardMetrics } from 'react-native';

/** On phones, the browser's keyboard reduces the visible part of the page. */
export const onKeyboardFrame = (listener: (frame: KeyboardMetrics) => void): (() => void) => {
  const visible = window.visualViewport;
  const report = () => {
    if (!visible) return;
    const { width, height: screenY } = visible;
    listener({ screenX: 0, screenY, width, height: window.innerHeight - screenY });
  };
  visible?.addEventListener('resize', report);
  return () => visible?.removeEventListener('resize', report);
};

/** Only Android's app needs it. */
export const blurWithKeyboard = () => {};
