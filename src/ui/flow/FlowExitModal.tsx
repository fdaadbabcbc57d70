import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors } from '@/ui/theme';

export enum FlowExitModalTypes {
  openAccident,
  booking,
  homeBooking,
  openRequest,
  questionnaire,
}

type Texts = Record<'title' | 'question' | 'stay', TextKey>;

const request: Texts = {
  title: 'common.flowExitModal.exit_home_booking',
  question: 'common.flowExitModal.leave_home_booking',
  stay: 'common.flowExitModal.continue_home_booking',
};

const texts: Record<FlowExitModalTypes, Texts> = {
  [FlowExitModalTypes.openAccident]: {
    title: 'common.flowExitModal.exit_accident',
    question: 'common.flowExitModal.leave_accident',
    stay: 'common.flowExitModal.continue_accident',
  },
  [FlowExitModalTypes.booking]: {
    title: 'common.flowExitModal.exit_booking',
    question: 'common.flowExitModal.leave_booking',
    stay: 'common.flowExitModal.continue_booking',
  },
  [FlowExitModalTypes.homeBooking]: request,
  [FlowExitModalTypes.openRequest]: request,
  [FlowExitModalTypes.questionnaire]: {
    title: 'common.flowExitModal.exit_questionnaire',
    question: 'common.flowExitModal.leave_questionnaire',
    stay: 'common.flowExitModal.continue_questionnaire',
  },
};

interface Props {
  isVisible: boolean;
  type?: FlowExitModalTypes;
  onConfirmExit: () => void;
  onDiscardExit: () => void;
}

/** Asks before a flow is left with what was entered in it. */
export const FlowExitModal = ({
  isVisible,
  type = FlowExitModalTypes.openAccident,
  onConfirmExit,
  onDiscardExit,
}: Props) => {
  const { t } = useLocalization();
  const { title, question, stay } = texts[type];

  return (
    <CustomModal
      description={t(question)}
      descriptionStyle={styles.left}
      isVisible={isVisible}
      onClose={onDiscardExit}
      title={t(title)}
      titleStyle={styles.left}
    >
      <CustomButton buttonStyle={styles.leave} onPress={onConfirmExit} title={t('common.buttons.confirm')} />
      <CustomButton
        buttonStyle={styles.stay}
        onPress={onDiscardExit}
        textStyle={styles.stayTitle}
        title={t(stay)}
      />
    </CustomModal>
  );
};

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  leave: { backgroundColor: colors.blue_web },
  stay: { backgroundColor: colors.bk2 },
  stayTitle: { color: colors.blue_web },
});
