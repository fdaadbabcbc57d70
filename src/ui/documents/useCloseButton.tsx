import { useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useScreenOptions } from '@/core/navigation/useScreenOptions';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';

/**
 * Replaces the header's back arrow with a close button, for screens that close in another way than "back".
 */
export const useCloseButton = (onClose?: () => void) => {
  const setOptions = useScreenOptions();
  const close = useEffectEvent(() => onClose?.());
  const isShown = Boolean(onClose);
  useBackHandler(onClose);

  useEffect(() => {
    if (!isShown) return;
    setOptions({
      headerLeft: () => null,
      headerRight: () => <HeaderTitle edit iconButton={Images.ic_close} onEditPress={() => close()} />,
    });
  }, [isShown, setOptions]);
};
