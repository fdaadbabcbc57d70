/*
 * Lists the notification topics in two groups, one with switches and one for information only. The
 * position of a switch is read from the configuration in the store. A tap reports an event to
 * analytics and dispatches the topic's id, and the switch moves when the selector returns a
 * changed configuration.
 */
import { StyleSheet } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { NotificationEvent } from '@/core/analytics/notification';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { setNotificationStatusAction } from '@/home/notifications/actions';
import {
  getNotificationByCode,
  type NotificationTopic,
} from '@/home/notifications/models/notificationsConfig';
import { getNotificationsConfigToBePosted } from '@/home/notifications/selectors';
import { FormPage } from '@/ui/layout/FormPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { SettingList } from '../settings/SettingList';
import { SettingRow } from '../settings/SettingRow';
import { servicesNotifications, servicesPreferences } from './servicesNotifications';

/**
 * Entries of both lists share name and icon, but only the switchable ones have an id; the second
 * list therefore uses the name as its key.
 */
type Service = (typeof servicesNotifications | typeof servicesPreferences)[number];

/** Notification topics of this device. */
export const NotificationManagement = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  // A topic that is not found in the configuration leaves its switch without a status instead of
  // failing.
  const config = useAppSelector(getNotificationsConfigToBePosted);

  // The value from the switch is ignored: the action carries just the id, so the resulting status
  // is not decided here.
  const toggle = (_isActive: boolean, id: NotificationTopic) => {
    Analytics.notification.onNotificationSwitchTap(NotificationEvent[id]);
    dispatch(setNotificationStatusAction(id));
  };

  // The name selects the texts: 'promo' reads service_promo_title and service_promo_description.
  // The full stop is added here, so the translated description must not end with one.
  const shown = ({ name, icon }: Service) => ({
    title: t(`settings.notifications.service_${name}_title`),
    description: `${t(`settings.notifications.service_${name}_description`)}.`,
    icon,
  });

  return (
    <FormPage title={t('settings.notifications.title')}>
      <Text style={styles.text}>{t('settings.notifications.change_notification_settings')}</Text>
      <SettingList>
        {servicesNotifications.map((service) => (
          <SettingRow
            {...shown(service)}
            hasSwitch
            id={service.id}
            isSwitchActive={getNotificationByCode(service.id, config)?.status}
            key={service.id}
            onSwitchPressed={toggle}
          />
        ))}
      </SettingList>
      <Text style={[styles.text, styles.next]}>{t('settings.notifications.change_services_settings')}</Text>
      <SettingList isDivided={false}>
        {servicesPreferences.map((service) => (
          <SettingRow {...shown(service)} key={service.name} />
        ))}
      </SettingList>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
  next: { marginTop: getView().spacingBig - getView().spacingNormal },
});
