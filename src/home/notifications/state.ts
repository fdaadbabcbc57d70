export interface NotificationsState {
  items: unknown[];
  sectionNotifications: unknown[];
  load: boolean;
  showTaxDeclarationFlow: boolean;
}

export const notificationsInitialState: NotificationsState = {
  items: [],
  sectionNotifications: [],
  load: false,
  showTaxDeclarationFlow: false,
};
