import { ActivityIndicator } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { colors } from '@/ui/theme';
import { ModalCard } from './ModalCard';
import type { ModalRoute } from './modalRoute';
import type { LoadingModalParams } from './params';
import { useHeldOpen } from './useHeldOpen';

/** Only its opener closes it. */
export const LoadingModal = ({ route }: ModalRoute<LoadingModalParams>) => {
  const { t } = useLocalization();
  useHeldOpen();

  return (
    <ModalCard title={route.params?.title ?? t('common.modals.loadingData')}>
      <ActivityIndicator color={colors.bk4} size="large" />
    </ModalCard>
  );
};
