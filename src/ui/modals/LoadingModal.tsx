import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { onHardwareBack } from '@/platform/hardwareBack';
import { colors } from '@/ui/theme';
import { ModalCard } from './ModalCard';
import type { ModalRoute } from './modalRoute';
import type { LoadingModalParams } from './params';

const stay = () => true;

/** Only its opener closes it. */
export const LoadingModal = ({ route }: ModalRoute<LoadingModalParams>) => {
  const { t } = useLocalization();
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => onHardwareBack(stay), []));
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <ModalCard title={route.params?.title ?? t('common.modals.loadingData')}>
      <ActivityIndicator color={colors.bk4} size="large" />
    </ModalCard>
  );
};
