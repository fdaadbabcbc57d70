import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import { useKeepFieldVisible } from './useKeepFieldVisible';
import { useKeyboardScroll } from './useKeyboardScroll';

interface Props extends Pick<
  ScrollViewProps,
  'showsVerticalScrollIndicator' | 'persistentScrollbar' | 'keyboardShouldPersistTaps' | 'bounces'
> {
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Style of the box around the children and the spacer. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Extra height of the spacer, also while the keyboard is closed. */
  offset?: number;
}

export const KeyboardAwareScrollView = ({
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
