/** Notification topics that the customer can switch off for a device. */
export const notificationTopics = ['LOYALTY', 'PROMOZIONI', 'METEO'] as const;
export type NotificationTopic = (typeof notificationTopics)[number];

export interface DeviceRecord {
  IdDispositivo: string;
  DispositivoAbilitatoNotifiche?: boolean;
  ConfigurazioneArgomentoNotifica?: { Codice: string; Abilitato?: boolean }[];
}

export interface NotificationsConfigModel {
  areAllNotificationsActive: boolean;
  idDevice: string;
  notifications: { code: NotificationTopic; status: boolean }[];
}

export const readNotificationsConfig = (record: DeviceRecord): NotificationsConfigModel => {
  const topics = record.ConfigurazioneArgomentoNotifica ?? [];
  return {
    areAllNotificationsActive: record.DispositivoAbilitatoNotifiche ?? false,
    idDevice: record.IdDispositivo,
    notifications: notificationTopics.map((code) => ({
      code,
      status: topics.findLast(({ Codice }) => Codice === code)?.Abilitato ?? false,
    })),
  };
};

export const getNotificationByCode = (code: string, config?: NotificationsConfigModel) =>
  config?.notifications.find((topic) => topic.code === code.toUpperCase());

export const toggleTopic = (
  { notifications, ...config }: NotificationsConfigModel,
  code: NotificationTopic,
): NotificationsConfigModel => ({
  ...config,
  notifications: notifications.map((topic) =>
    topic.code === code ? { code, status: !topic.status } : topic,
  ),
});

export const getParamsForPostNotificationsConfig = ({
  idDevice,
  notifications,
}: NotificationsConfigModel) => ({
  IdHardwareDispositivo: idDevice,
  TipiArgomento: notifications.map(({ code, status }) => ({ Codice: code, Abilitato: status })),
  DispositivoAbilitatoNotifiche: true,
});
