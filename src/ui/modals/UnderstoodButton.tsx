import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { colors } from '@/ui/theme';

const blue = { backgroundColor: colors.blue_web };

interface Props {
  title?: string;
  accessibilityHint?: string;
  onPress: () => void;
}

export const UnderstoodButton = ({ title, ...button }: Props) => {
  const { t } = useLocalization();
  return <CustomButton {...button} buttonStyle={blue} title={title ?? t('common.buttons.understood')} />;
};
