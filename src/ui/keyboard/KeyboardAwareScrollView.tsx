import { type PropsWithChildren, useImperativeHandle } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import type { ScrollBarProps } from '@/platform/input/scrollBar';
import { useKeepFieldVisible } from './useKeepFieldVisible';
import { useKeyboardScroll } from './useKeyboardScroll';

interface Props
  extends
    ScrollBarProps,
    Pick<ScrollViewProps, 'showsVerticalScrollIndicator' | 'keyboardShouldPersistTaps' | 'bounces'> {
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Style of the box around the children and the spacer. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Extra height of the spacer, also while the keyboard is closed. */
  offset?: number;
}

export const KeyboardAwareScrollView = ({
  ref,
  children,
  scrollViewStyle,
  contentContainerStyle,
  offset,
  keyboardShouldPersistTaps = 'handled',
  bounces = false,
  ...props
}: PropsWithChildren<Props>) => {
  const { renderKeyboardFiller, covered } = useKeyboardScroll(offset);
  const { list, content } = useKeepFieldVisible(covered);
  useImperativeHandle(ref, () => list.ref.current!, [list.ref]);

  return (
    <AboveKeyboard>
      <ScrollView
        {...props}
        {...list}
        // Without this prop, iOS doesn't scroll the focused input above the keyboard.
        automaticallyAdjustKeyboardInsets
        bounces={bounces}
        contentContainerStyle={scrollViewStyle}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        <View ref={content} style={contentContainerStyle}>
          {children}
          {renderKeyboardFiller()}
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
};
