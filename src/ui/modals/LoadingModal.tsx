import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { useStay } from '@/ui/header/useHeaderBack';
import { colors } from '@/ui/theme';
import { ModalCard } from './ModalCard';
import type { ModalRoute } from './modalRoute';
import type { LoadingModalParams } from './params';

/** Only its opener closes it. */
export const LoadingModal = ({ route }: ModalRoute<LoadingModalParams>) => {
  const { t } = useLocalization();
  const navigation = useNavigation();
  useStay(true);
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <ModalCard title={route.params?.title ?? t('common.modals.loadingData')}>
      <ActivityIndicator color={colors.bk4} size="large" />
    </ModalCard>
  );
};
