import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { type KeyboardMetrics, StyleSheet, View, type ViewInstance } from 'react-native';
import { onKeyboardFrame } from './keyboard';

export const makesRoom = true;

/**
 * Shrinks its content to end above the keyboard, which Android doesn't do for an edge-to-edge window. Lists
 * inside can then scroll to the focused field.
 */
export const AboveKeyboard = ({ children }: PropsWithChildren) => {
  const box = useRef<ViewInstance>(null);
  const [keyboard, setKeyboard] = useState<KeyboardMetrics>();
  const [covered, setCovered] = useState(0);
  const isOpen = keyboard !== undefined && keyboard.height > 0;

  const measure = useCallback(() => {
    const window = box.current?.ownerDocument?.documentElement;
    if (!isOpen || !window) return;
    // Measures the final position, even while the screen still slides in.
    box.current?.measureLayout(window, (x, y, width, height) => {
      // On phones that still shrink the window for the keyboard, its lower end is above `screenY`.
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
