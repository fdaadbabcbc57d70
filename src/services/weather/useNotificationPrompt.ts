import { useEffect, useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { getNotificationByCode } from '@/home/notifications/models/notificationsConfig';
import { areNotificationTopicsLoading, getNotificationsConfig } from '@/home/notifications/selectors';
import { notificationPermission } from '@/platform/notificationPermission';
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

/** What keeps alerts from arriving, until the customer has been told. Where they can arrive, their places are loaded. */
export const useNotificationPrompt = () => {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const isExplained = useFirstVisitInfo(isOnTop);
  const { status } = usePermission(notificationPermission);
  const isAllowed = isExplained && status !== undefined ? status === 'granted' : undefined;
  const isSilent = useAppSelector(isTopicOff);
  const [told, setTold] = useState({ permission: false, topic: false });

  useEffect(() => {
    if (isAllowed === undefined) return;
    Analytics.generic.onWeatherNotificationStatusCheck(isAllowed);
    if (isAllowed) dispatch(getWeatherLocationsLoading());
  }, [dispatch, isAllowed]);

  const find = (): NotificationPrompt | undefined => {
    if (isAllowed === undefined || !isOnTop) return;
    if (!isAllowed && !told.permission) return 'permission';
    if (isSilent && !told.topic) return 'topic';
  };
  const hindrance = find();

  return { hindrance, dismiss: () => hindrance && setTold({ ...told, [hindrance]: true }) };
};
