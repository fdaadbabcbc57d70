import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { LeaveModal } from '@/ui/modals/LeaveModal';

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

/** Asks for confirmation before a flow is closed and its input is lost. */
export const FlowExitModal = ({
  isVisible,
  type = FlowExitModalTypes.openAccident,
  onConfirmExit,
  onDiscardExit,
}: Props) => {
  const { t } = useLocalization();
  const { title, question, stay } = texts[type];

  return (
    <LeaveModal
      isVisible={isVisible}
      leave={t('common.buttons.confirm')}
      onLeave={onConfirmExit}
      onStay={onDiscardExit}
      question={t(question)}
      stay={t(stay)}
      title={t(title)}
    />
  );
};
