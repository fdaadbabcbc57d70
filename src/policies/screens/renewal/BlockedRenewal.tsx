import { StyleSheet } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { colors, fonts } from '@/ui/theme';

/** Explains that the renewal is blocked because of missing payments, and refers to the agency. */
export const BlockedRenewal = ({ route }: RouteProps<'BlockedRenewal'>) => {
  const { t } = useLocalization();
  const close = useCloseOnce(route.key);

  return (
    <ModalCard
      buttons={<UnderstoodButton onPress={() => close()} title={t('common.modals.ok_understood')} />}
      title={t('common.modals.attention')}
    >
      <ModalText style={styles.reason}>{t('common.modals.blocked_renewal_title')}</ModalText>
      <ModalText>{t('common.modals.blocked_renewal_subtitle')}</ModalText>
    </ModalCard>
  );
};

const styles = StyleSheet.create({
  reason: { color: colors.blue_web, fontFamily: fonts.bold, fontSize: fonts.h4Size },
});
