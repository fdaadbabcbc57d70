import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { colors } from '@/ui/theme';

const blue = { backgroundColor: colors.blue_web };

export const UnderstoodButton = ({ title, onPress }: { title?: string; onPress: () => void }) => {
  const { t } = useLocalization();
  return (
    <CustomButton buttonStyle={blue} onPress={onPress} title={title ?? t('common.buttons.understood')} />
  );
};
