import { StyleSheet } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { ModalTitle } from '@/ui/modals/ModalTitle';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { colors, fonts } from '@/ui/theme';

/** Opens when the backend finds no customer for the data entered. Offers the sign-up by policy instead. */
export const AttentionModal = ({ route }: RouteProps<'Attention'>) => {
  const { t } = useLocalization();
  const close = useCloseOnce(route.key);

  return (
    <ModalCard
      buttons={
        <CustomButton
          onPress={() => close(() => navigateTo(Screens.insuranceRegistration))}
          title={t('common.modals.attention_modal_second_button')}
        />
      }
    >
      <ModalTitle style={styles.text}>{t('common.modals.attention')}</ModalTitle>
      <ModalText style={[styles.text, styles.reason]}>{t('common.modals.attention_description')}</ModalText>
      <ModalText style={styles.text}>{t('common.modals.attention_modal_description_two')}</ModalText>
      <UnderstoodButton onPress={() => close()} title={t('common.modals.ok_understood')} />
      <ModalText style={styles.text}>{t('common.modals.attention_modal_description_three')}</ModalText>
    </ModalCard>
  );
};

const styles = StyleSheet.create({
  text: { textAlign: 'left' },
  reason: { color: colors.blue_web, fontFamily: fonts.bold },
});
