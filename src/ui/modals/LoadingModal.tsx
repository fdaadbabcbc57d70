import { ActivityIndicator } from 'react-native';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useLocalization } from '@/core/texts/useLocalization';
import { useKeepAwake } from '@/platform/lifecycle/keepAwake';
import { colors } from '@/ui/theme';
import { ModalCard } from './ModalCard';
import { usePreventDismiss } from './usePreventDismiss';

/** Closed only by the code that opened it. */
export const LoadingModal = ({ route }: RouteProps<'LoadingModal'>) => {
  const { t } = useLocalization();
  usePreventDismiss();
  useKeepAwake(true);

  return (
    <ModalCard title={route.params?.title ?? t('common.modals.loadingData')}>
      <ActivityIndicator color={colors.bk4} size="large" />
    </ModalCard>
  );
};
