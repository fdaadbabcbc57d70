import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { visibleScrollBar } from '@/platform/input/scrollBar';
import { SheetText } from '@/ui/modals/ModalText';
import { SheetTitle } from '@/ui/modals/ModalTitle';
import { colors, screenHeight } from '@/ui/theme';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible?: boolean;
  /** Called by a tap outside the sheet; the caller closes it. */
  onClose?: () => void;
  /** Replaces `onClose` for the back button. */
  onBack?: () => void;
  /** Called when the sheet is closed. */
  onModalHide?: () => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** Stay visible below a text that has to scroll. */
  buttons?: ReactNode;
  /** Limits the height, so that more of the screen behind stays visible. */
  scrollable?: boolean;
  /** Style of the area in which the sheet is positioned. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Style of the box; ignored if `scrollable`. */
  containerStyle?: StyleProp<ViewStyle>;
}

export const CustomModal = ({
  isVisible = false,
  onClose,
  onBack,
  onModalHide,
  title,
  titleStyle,
  description,
  descriptionStyle,
  buttons,
  scrollable = false,
  modalStyle,
  containerStyle,
  children,
}: PropsWithChildren<Props>) => (
  <BottomSheet
    isVisible={isVisible}
    onBack={onBack}
    onClose={onClose}
    onModalHide={onModalHide}
    style={[styles.place, modalStyle]}
  >
    <View style={[styles.card, scrollable && styles.low]}>
      <ScrollView
        {...visibleScrollBar}
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.box, !!buttons && styles.overButtons, !scrollable && containerStyle]}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
      >
        {title !== undefined && <SheetTitle style={titleStyle}>{title}</SheetTitle>}
        {description !== undefined && <SheetText style={descriptionStyle}>{description}</SheetText>}
        {children}
      </ScrollView>
      {buttons && <View style={[styles.box, styles.buttons]}>{buttons}</View>}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  place: { padding: 16 },
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    borderRadius: 8,
    overflow: 'hidden',
  },
  low: { maxHeight: screenHeight * 0.7 },
  scroll: { flexGrow: 0 },
  box: { padding: 16, rowGap: 16, backgroundColor: colors.white },
  overButtons: { paddingBottom: 8 },
  buttons: { paddingTop: 8 },
});
