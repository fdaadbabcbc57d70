import { useState } from 'react';
import { closeRoute, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useLocalization } from '@/core/texts/useLocalization';
import { useOpenPolicy } from '@/policies/screens/detail/useOpenPolicy';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';

/**
 * Closes the form of a policy that brings no help at home, or doesn't load. Once it is known to have the right,
 * nothing that fails later costs what was entered.
 */
export const useHomeAssistanceGuard = ({ key, params }: RouteProps<'BookingHomeProfessional'>['route']) => {
  const { t } = useLocalization();
  const { policy, isLoading, isFailed } = useOpenPolicy({ id: params.insuranceId, mayBeOpen: true });
  const [isGiven, setIsGiven] = useState(false);
  if (policy?.hasHomeBooking && !isGiven) setIsGiven(true);
  const isRefused = policy?.hasHomeBooking === false;

  useLoadingModal(isLoading && !isGiven);
  useOnceOnTop(!isGiven && (isFailed || isRefused), () =>
    navigateTo(Screens.error, {
      title: isRefused ? t('booking.booking_selection_error_modal_title') : undefined,
      onAcknowledgePress: () => closeRoute(key),
    }),
  );
  return isGiven;
};
