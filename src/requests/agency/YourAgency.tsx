import { StyleSheet } from 'react-native';
import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { getAgency, getUserInformation, isAgencyLoading } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { CallType } from '@/core/analytics/profile';
import { openPhone } from '@/core/links/contacts';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FormPage } from '@/ui/layout/FormPage';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';
import { AgencyCard } from './AgencyCard';
import { ContactPersonBox } from './ContactPersonBox';

export const YourAgency = () => {
  const { t } = useLocalization();
  const agency = useAppSelector(getAgency);
  const isLoadingAgency = useAppSelector(isAgencyLoading);
  const user = useAppSelector(getUserInformation);
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const { hasFailed, retry } = useRetryOnOpen('agency', 'openingHours');

  const callReferent = () => {
    Analytics.profile.onPressCallAgency(CallType.referralPhone);
    openPhone(user?.agentPhone);
  };

  return (
    <FormPage title={t('agency.title')}>
      {agency && <AgencyCard agency={agency} />}
      {!agency && isLoadingAgency && <Shimmer style={styles.skeleton} />}
      {!agency && hasFailed && <ErrorCard onPress={retry} />}
      <ContactPersonBox
        load={isLoading}
        onEditPress={() => navigateTo(Screens.editReferent)}
        onPress={callReferent}
        phoneNumber={user?.agentPhone}
        title={user?.personalAgent || t('agency.yourContactPerson')}
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  /** As high as the card, so that the contact person below doesn't move when the agency has loaded. */
  skeleton: { height: 720, borderRadius: 8 },
});
