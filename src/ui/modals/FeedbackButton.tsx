import { useMedallia } from '@/core/feedback/useMedallia';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';

/** Opens the feedback form when the modal is closed. */
export const FeedbackButton = ({ acknowledge }: { acknowledge: (andThen: () => void) => void }) => {
  const { t } = useLocalization();
  const [openForm] = useMedallia();

  return <CustomButton onPress={() => acknowledge(openForm)} title={t('common.medallia_feedback')} />;
};
