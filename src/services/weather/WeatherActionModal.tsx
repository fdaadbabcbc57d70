import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';

export interface Question {
  title: string;
  description?: string;
  action: string;
  cancel: string;
  onAction: () => void;
}

interface Props {
  question?: Question;
  onClose: () => void;
}

/** Shows one question at a time: the next opens after the previous one is hidden. */
export const WeatherActionModal = ({ question, onClose }: Props) => {
  const [shown, setShown] = useState(question);
  if (question && !shown) setShown(question);

  const act = () => {
    onClose();
    shown?.onAction();
  };

  return (
    <CustomModal
      buttons={
        <>
          <CustomButton buttonStyle={styles.action} onPress={act} title={shown?.action} />
          <CustomButton
            buttonStyle={styles.cancel}
            onPress={onClose}
            textStyle={styles.cancelTitle}
            title={shown?.cancel}
          />
        </>
      }
      description={shown?.description}
      descriptionStyle={styles.text}
      isVisible={question !== undefined && question.title === shown?.title}
      onClose={onClose}
      onModalHide={() => setShown(undefined)}
      title={shown?.title}
      titleStyle={styles.text}
    />
  );
};

const styles = StyleSheet.create({
  text: { textAlign: 'left' },
  action: { backgroundColor: colors.blue_web },
  cancel: { backgroundColor: colors.bk2 },
  cancelTitle: { color: colors.blue_web },
});
