import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { getAgency, getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { CallType } from '@/core/analytics/profile';
import { openPhone } from '@/core/links/contacts';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FormPage } from '@/ui/layout/FormPage';
import { FieldsFallback } from '@/ui/loading/FieldsFallback';
import { AgencyCard } from './AgencyCard';
import { ContactPersonBox } from './ContactPersonBox';

/** Height of the agency's card, so that the contact person below doesn't move when the agency has loaded. */
const CARD_HEIGHT = 720;

export const YourAgency = () => {
  const { t } = useLocalization();
  const agency = useAppSelector(getAgency);
  const user = useAppSelector(getUserInformation);
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const { hasFailed, retry } = useRetryOnOpen('agency', 'openingHours');

  const callReferent = () => {
    Analytics.profile.onPressCallAgency(CallType.referralPhone);
    openPhone(user?.agentPhone);
  };

  return (
    <FormPage title={t('agency.title')}>
      {agency ? (
        <AgencyCard agency={agency} />
      ) : (
        <FieldsFallback height={CARD_HEIGHT} isLoading={!hasFailed} load={retry} />
      )}
      {user && (
        <ContactPersonBox
          load={isLoading}
          onEditPress={() => navigateTo(Screens.editReferent)}
          onPress={callReferent}
          phoneNumber={user.agentPhone}
          title={user.personalAgent || t('agency.yourContactPerson')}
        />
      )}
    </FormPage>
  );
};
