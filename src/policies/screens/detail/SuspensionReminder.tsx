import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

interface Props {
  policy: Pick<InsuranceDetailModel, 'number' | 'plates'>;
  /** End of the suspension, "DD/MM/YYYY". */
  expiry?: string;
  isShown: boolean;
  onClose: () => void;
  onHidden: () => void;
}

export const SuspensionReminder = ({ policy, expiry = '', isShown, onClose, onHidden }: Props) => {
  const { t } = useLocalization();
  const { number: insuranceNumber, plates: [plate = ''] = [] } = policy;
  const values = { insuranceNumber, plate, suspensionDate: expiry };

  return (
    <CustomModal
      buttons={<CustomButton onPress={onClose} title={t('common.buttons.ok')} />}
      isVisible={isShown}
      onModalHide={onHidden}
      scrollable
      title={t('wft.suspension_or_reactivation_reminder_title')}
    >
      <Text style={styles.text}>{t('wft.suspension_or_reactivation_reminder_description', values)}</Text>
    </CustomModal>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk5, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});
