import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';

export interface Question {
  title: string;
  description?: string;
  action: string;
  refusal: string;
  onAction: () => void;
}

interface Props {
  question?: Question;
  onClose: () => void;
}

/** Asks one question at a time: the next comes once the one before has gone. */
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
            buttonStyle={styles.refusal}
            onPress={onClose}
            textStyle={styles.refusalTitle}
            title={shown?.refusal}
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
  refusal: { backgroundColor: colors.bk2 },
  refusalTitle: { color: colors.blue_web },
});
