import { StyleSheet } from 'react-native';
import { useUnsavedForm } from '@/core/navigation/unsavedForms';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';

interface Props {
  isVisible: boolean;
  title: string;
  question: string;
  leave: string;
  stay: string;
  onLeave: () => void;
  onStay: () => void;
  /** Called on a tap outside the sheet; `onStay` by default. */
  onClose?: () => void;
  /** Called when the sheet is closed. */
  onModalHide?: () => void;
}

/** Asks for confirmation before the customer's input is lost. */
export const LeaveModal = ({
  isVisible,
  title,
  question,
  leave,
  stay,
  onLeave,
  onStay,
  onClose = onStay,
  onModalHide,
}: Props) => {
  useUnsavedForm();

  return (
    <CustomModal
      buttons={
        <>
          <CustomButton buttonStyle={styles.leave} onPress={onLeave} title={leave} />
          <CustomButton
            buttonStyle={styles.stay}
            onPress={onStay}
            textStyle={styles.stayTitle}
            title={stay}
          />
        </>
      }
      description={question}
      descriptionStyle={styles.left}
      isVisible={isVisible}
      onBack={onStay}
      onClose={onClose}
      onModalHide={onModalHide}
      title={title}
      titleStyle={styles.left}
    />
  );
};

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  leave: { backgroundColor: colors.blue_web },
  stay: { backgroundColor: colors.bk2 },
  stayTitle: { color: colors.blue_web },
});
