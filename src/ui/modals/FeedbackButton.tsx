import { useMedallia } from '@/core/feedback/useMedallia';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';

export const FeedbackButton = ({ beforehand }: { beforehand: () => void }) => {
  const { t } = useLocalization();
  const [openForm] = useMedallia();

  const press = () => {
    beforehand();
    openForm();
  };

  return <CustomButton onPress={press} title={t('common.medallia_feedback')} />;
};
