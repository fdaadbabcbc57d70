import type { KeyboardMetrics } from 'react-native';

/** On a phone, the browser's keyboard takes what is visible of the page. */
export const onKeyboardFrame = (listener: (frame: KeyboardMetrics) => void): (() => void) => {
  const visible = window.visualViewport;
  const tell = () => {
    if (!visible) return;
    const { width, height: screenY } = visible;
    listener({ screenX: 0, screenY, width, height: window.innerHeight - screenY });
  };
  visible?.addEventListener('resize', tell);
  return () => visible?.removeEventListener('resize', tell);
};
