import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';

/** A screen that is left another way than back has a close button in its header instead of the arrow. */
export const useCloseButton = (onClose?: () => void) => {
  const navigation = useNavigation<{ setOptions: (options: StackNavigationOptions) => void }>();
  const close = useEffectEvent(() => onClose?.());
  const isShown = Boolean(onClose);
  useBackHandler(onClose);

  useEffect(() => {
    if (!isShown) return;
    navigation.setOptions({
      headerLeft: () => null,
      headerRight: () => <HeaderTitle edit iconButton={Images.ic_close} onEditPress={() => close()} />,
    });
  }, [isShown, navigation]);
};
