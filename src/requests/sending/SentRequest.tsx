import { StyleSheet, View } from 'react-native';
import { getUserInformation } from '@/access/selectors';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import { closeScreens } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Reg41 } from '@/policies/model/vocabulary/policyRequests';
import { ModalCard } from '@/ui/modals/ModalCard';
import { modalText, ModalThanks } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useAcknowledge } from '@/ui/modals/useAcknowledge';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { colors } from '@/ui/theme';
import { getConfirmationRows } from './confirmationRows';

const surveyed: string[] = Object.values(Reg41);

/** Confirmation of a request. However it is dismissed, the form that was sent closes, too. */
export const SentRequest = ({ route: { key, params } }: RouteProps<'SentRequest'>) => {
  const { t } = useLocalization();
  const user = useAppSelector(getUserInformation);
  const acknowledge = useAcknowledge(key, () => {
    closeScreens(Screens.requests, Screens.profileEdit);
    if (surveyed.includes(params.type)) {
      MedalliaFacadeNative.openMedalliaFromEvent('show_medallia_reg_quarantuno');
    }
    params.action?.();
  });

  return (
    <ModalCard
      buttons={<UnderstoodButton onPress={() => acknowledge()} />}
      title={t('common.modals.successfullySentRequest')}
    >
      <ModalThanks userName={user?.displayName || '-'} />
      <View style={styles.rows}>
        {getConfirmationRows(params).map((row) => (
          <HighlightedText key={row} highlightedStyle={styles.bold} style={modalText} text={row} />
        ))}
      </View>
    </ModalCard>
  );
};

const styles = StyleSheet.create({ rows: { rowGap: 16 }, bold: { color: colors.black } });
