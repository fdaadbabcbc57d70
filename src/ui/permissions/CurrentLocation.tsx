import { useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { openSettings } from '@/platform/links';
import { findPosition, type Position, positionPermission } from '@/platform/position';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { requestIfNeeded, usePermission } from './usePermission';

/**
 * Finds out where the customer is, once he allows it: now, or later in the phone's settings. Whoever doesn't is told
 * how to. A phone that can't find out says nothing.
 */
export const CurrentLocation = ({ onFound }: { onFound: (position: Position) => void }) => {
  const { t } = useLocalization();
  const { status } = usePermission(positionPermission, requestIfNeeded);
  const [isClosed, setIsClosed] = useState(false);
  const isAllowed = status === 'granted';
  // Whoever has allowed it once needn't be told how to.
  if (isAllowed && !isClosed) setIsClosed(true);

  const report = useEffectEvent(onFound);
  useEffect(() => {
    let isLeft = false;
    if (isAllowed)
      findPosition().then(
        (position) => !isLeft && report(position),
        () => {},
      );
    return () => {
      isLeft = true;
    };
  }, [isAllowed]);

  return (
    <CustomModal
      buttons={<CustomButton onPress={openSettings} title={t('common.buttons.btn_open_settings')} />}
      description={t('common.buttons.location_permission_description')}
      isVisible={status !== undefined && !isClosed}
      onClose={() => setIsClosed(true)}
      title={t('common.buttons.location_permission_title')}
    />
  );
};
