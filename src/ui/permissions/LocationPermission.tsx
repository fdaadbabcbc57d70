import { useLocalization } from '@/core/texts/useLocalization';
import type { RouteProps } from '@/core/navigation/routeParams';
import { ModalCard } from '@/ui/modals/ModalCard';
import { ModalText } from '@/ui/modals/ModalText';
import { UnderstoodButton } from '@/ui/modals/UnderstoodButton';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';

/** Explains why the app needs the position, before the system asks for the permission. */
export const LocationPermission = ({ route }: RouteProps<'LocationPermission'>) => {
  const { t } = useLocalization();
  const closeOnce = useCloseOnce(route.key);

  return (
    <ModalCard
      buttons={<UnderstoodButton onPress={() => closeOnce(route.params?.callback)} />}
      title={t('common.buttons.location_permission_title')}
    >
      <ModalText>{t('common.buttons.location_permission_plot')}</ModalText>
    </ModalCard>
  );
};
