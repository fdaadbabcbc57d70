import { logInteraction } from './interaction';

export enum MenuLabels {
  NotificationManagement = 'gestione_notifiche',
}

export const MenuEvents = {
  onSingleSettingPress: (label: MenuLabels) => logInteraction(`click_settings/${label}`),
};
