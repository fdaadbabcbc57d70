import { useEffect, useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getNotificationByCode } from '@/home/notifications/models/notificationsConfig';
import { areNotificationTopicsLoading, getNotificationsConfig } from '@/home/notifications/selectors';
import { notificationPermission } from '@/platform/permissions/notificationPermission';
import { usePermission } from '@/ui/permissions/usePermission';
import { getWeatherLocationsLoading } from './actions';
import { useFirstVisitInfo } from './useFirstVisitInfo';

export type NotificationPrompt = 'permission' | 'topic';

const isTopicOff = (state: RootState) => {
  const config = getNotificationsConfig(state);
  return (
    !areNotificationTopicsLoading(state) &&
    config !== undefined &&
    !getNotificationByCode('METEO', config)?.status
  );
};

/**
 * Returns the prompt to show when notifications or their weather topic are off, until it is dismissed. Loads
 * the places if notifications are allowed.
 */
export const useNotificationPrompt = () => {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const isExplained = useFirstVisitInfo(isOnTop);
  const { status } = usePermission(notificationPermission);
  const isAllowed = isExplained && status !== undefined ? status === 'granted' : undefined;
  const isSilent = useAppSelector(isTopicOff);
  const [dismissed, setDismissed] = useState({ permission: false, topic: false });

  useEffect(() => {
    if (isAllowed === undefined) return;
    Analytics.generic.onWeatherNotificationStatusCheck(isAllowed);
    if (isAllowed) dispatch(getWeatherLocationsLoading());
  }, [dispatch, isAllowed]);

  const find = (): NotificationPrompt | undefined => {
    if (isAllowed === undefined || !isOnTop) return;
    if (!isAllowed && !dismissed.permission) return 'permission';
    if (isSilent && !dismissed.topic) return 'topic';
  };
  const prompt = find();

  return { prompt, dismiss: () => prompt && setDismissed({ ...dismissed, [prompt]: true }) };
};
