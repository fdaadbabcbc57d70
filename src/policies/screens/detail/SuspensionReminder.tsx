import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { colors, fonts } from '@/ui/theme';

interface Props {
  policy: Pick<InsuranceDetailModel, 'number' | 'plates'>;
  /** When the suspension ends. */
  expiry?: string;
  isShown: boolean;
  onClose: () => void;
}

export const SuspensionReminder = ({ policy, expiry = '', isShown, onClose }: Props) => {
  const { t } = useLocalization();
  const { number: insuranceNumber, plates = [''] } = policy;
  const values = { insuranceNumber, plate: plates[0], suspensionDate: expiry };

  return (
    <CustomModal
      description={t('wft.suspension_or_reactivation_reminder_description', values)}
      descriptionStyle={styles.letter}
      isVisible={isShown}
      scrollable
      title={t('wft.suspension_or_reactivation_reminder_title')}
    >
      <CustomButton onPress={onClose} title={t('common.buttons.ok')} />
    </CustomModal>
  );
};

const styles = StyleSheet.create({
  letter: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size, textAlign: 'left' },
});
