import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '@/platform/aboveKeyboard';
import { useFieldInSight } from './useFieldInSight';
import { useKeyboardScroll } from './useKeyboardScroll';

interface Props extends Pick<
  ScrollViewProps,
  'showsVerticalScrollIndicator' | 'keyboardShouldPersistTaps' | 'bounces'
> {
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** Of the box that holds the content and the spacer. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Added to the spacer, whether the keyboard is open or not. */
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
  const { list, content } = useFieldInSight(covered);

  return (
    <AboveKeyboard>
      <ScrollView
        {...props}
        {...list}
        // An iPhone brings the field that is typed in above its keyboard only if told to.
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
