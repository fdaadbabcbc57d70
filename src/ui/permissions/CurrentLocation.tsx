import { useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { openSettings } from '@/platform/lifecycle/links';
import { onReturn } from '@/platform/lifecycle/onReturn';
import { findPosition, type Position, positionPermission } from '@/platform/permissions/position';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomModal } from '@/ui/pickers/CustomModal';
import { requestIfNeeded, usePermission } from './usePermission';

/**
 * Reports the customer's position once they allow it, now or later in the phone's settings. Without the
 * permission, a sheet explains how to grant it. If no position is found, each return to the app starts another
 * search.
 */
export const CurrentLocation = ({ onFound }: { onFound: (position: Position) => void }) => {
  const { t } = useLocalization();
  const { status } = usePermission(positionPermission, requestIfNeeded);
  const [isClosed, setIsClosed] = useState(false);
  const isAllowed = status === 'granted';
  // Once the permission was granted, the sheet stays closed.
  if (isAllowed && !isClosed) setIsClosed(true);

  const report = useEffectEvent(onFound);
  useEffect(() => {
    if (!isAllowed) return;
    /** Also true after unmounting. */
    let isDone = false;
    const search = () => {
      if (isDone) return;
      findPosition().then(
        (position) => {
          if (!isDone) report(position);
          isDone = true;
        },
        () => {},
      );
    };
    search();
    // The customer may have switched the phone's location on.
    const unsubscribe = onReturn(search);
    return () => {
      isDone = true;
      unsubscribe();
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
