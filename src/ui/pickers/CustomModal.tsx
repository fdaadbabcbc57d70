import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ModalTitle } from '@/ui/modals/ModalTitle';
import { Text } from '@/ui/text/Text';
import { colors, fonts, screenHeight } from '@/ui/theme';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible?: boolean;
  /** Called by a press beside the sheet; the caller closes it. */
  onClose?: () => void;
  /** Called when the sheet has gone. */
  onModalHide?: () => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  scrollable?: boolean;
  /** Where the sheet stands. */
  modalStyle?: StyleProp<ViewStyle>;
  /** Of a box that doesn't scroll. */
  containerStyle?: StyleProp<ViewStyle>;
}

export const CustomModal = ({
  isVisible = false,
  onClose,
  onModalHide,
  title,
  titleStyle,
  description,
  descriptionStyle,
  scrollable = false,
  modalStyle,
  containerStyle,
  children,
}: PropsWithChildren<Props>) => {
  const content = (
    <>
      {title !== undefined && <ModalTitle style={titleStyle}>{title}</ModalTitle>}
      {description !== undefined && <Text style={[styles.description, descriptionStyle]}>{description}</Text>}
      {children}
    </>
  );

  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      onModalHide={onModalHide}
      style={[styles.place, modalStyle]}
    >
      {scrollable ? (
        <ScrollView contentContainerStyle={styles.padded} style={[styles.box, styles.scroll]}>
          {content}
        </ScrollView>
      ) : (
        <View style={[styles.box, styles.padded, containerStyle]}>{content}</View>
      )}
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  place: { padding: 16 },
  box: { width: '100%', borderRadius: 8, backgroundColor: colors.white },
  padded: { padding: 16, rowGap: 16 },
  scroll: { flexGrow: 0, maxHeight: screenHeight * 0.7 },
  description: {
    color: colors.blue_web,
    fontFamily: fonts.bold,
    fontSize: fonts.h4Size,
    lineHeight: 22,
    textAlign: 'center',
  },
});
