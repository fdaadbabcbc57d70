/*
 * Shows the description from the route, a button that just closes the modal and a button that
 * leads to the agency.
 */
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';

/** Explains that the agency hasn't answered an earlier request yet, and how to contact it. */
export const RequestAlreadyMadeModal = ({ route }: RouteProps<'RequestAlreadyMadeModal'>) => {
  const { t } = useLocalization();
  // Both buttons go through this one function. The agency button hands it the navigation as a
  // callback instead of navigating directly, which leaves it to `close` when the agency screen
  // opens.
  const close = useCloseOnce(route.key);

  return (
    <ModalCard
      buttons={
        <CustomButton onPress={() => close(() => navigateTo(Screens.yourAgency))} title={t('agency.title')} />
      }
      title={t('common.modals.attention')}
    >
      <ModalText>{route.params.description}</ModalText>
      <UnderstoodButton onPress={() => close()} />
      <ModalText>{t('loyalties.service_request_in_progress_agency')}</ModalText>
    </ModalCard>
  );
};
