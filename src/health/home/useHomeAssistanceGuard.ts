import { useState } from 'react';
import { closeRoute, navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useOnceOnTop } from '@/core/navigation/useOnceOnTop';
import { useLocalization } from '@/core/texts/useLocalization';
import { useOpenPolicy } from '@/policies/screens/detail/useOpenPolicy';
import { useLoadingModal } from '@/ui/modals/useLoadingModal';

/**
 * Closes the form if the policy has no home assistance or fails to load. After the first successful check,
 * later errors don't close it, so that no input is lost.
 */
export const useHomeAssistanceGuard = ({ key, params }: RouteProps<'BookingHomeProfessional'>['route']) => {
  const { t } = useLocalization();
  const { policy, isLoading, isFailed } = useOpenPolicy({ id: params.insuranceId, mayBeOpen: true });
  const [isIncluded, setIsIncluded] = useState(false);
  if (policy?.hasHomeBooking && !isIncluded) setIsIncluded(true);
  const isNotIncluded = policy?.hasHomeBooking === false;

  useLoadingModal(isLoading && !isIncluded);
  useOnceOnTop(!isIncluded && (isFailed || isNotIncluded), () =>
    navigateTo(Screens.error, {
      title: isNotIncluded ? t('booking.booking_selection_error_modal_title') : undefined,
      onAcknowledgePress: () => closeRoute(key),
    }),
  );
  return isIncluded;
};
