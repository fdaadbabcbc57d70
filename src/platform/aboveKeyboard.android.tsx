import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { type KeyboardMetrics, StyleSheet, View } from 'react-native';
import { onKeyboardFrame } from './keyboard';

export const makesRoom = true;

/**
 * Ends where the keyboard begins, as the app's window did before it reached behind the system's bars. A list inside
 * then scrolls to the field that is typed into.
 */
export const AboveKeyboard = ({ children }: PropsWithChildren) => {
  const box = useRef<View>(null);
  const [keyboard, setKeyboard] = useState<KeyboardMetrics>();
  const [covered, setCovered] = useState(0);
  const isOpen = keyboard !== undefined && keyboard.height > 0;

  const measure = useCallback(() => {
    const window = box.current?.ownerDocument?.documentElement;
    if (!isOpen || !window) return;
    // Where the box stands at rest, also while its screen still slides in.
    box.current?.measureLayout(window, (x, y, width, height) => {
      // On phones whose window still shrinks, that ends above the keyboard.
      const end = Math.min(keyboard.screenY, window.offsetHeight);
      setCovered(Math.max(0, y + height - end));
    });
  }, [isOpen, keyboard]);

  useEffect(() => onKeyboardFrame(setKeyboard), []);
  useEffect(measure, [measure]);

  return (
    <View onLayout={measure} ref={box} style={[styles.box, { paddingBottom: isOpen ? covered : 0 }]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ box: { flexGrow: 1, flexShrink: 1 } });
