import { logEvent } from '@/platform/thirdParty/analytics';

export enum FooterLabel {
  Home = 'home',
  Profile = 'profilo',
  Services = 'shield',
  Notifications = 'notifiche',
  Menu = 'menu',
}

export const FooterEvents = {
  onFooterPress: (label: FooterLabel) => logEvent('menu', { label }),
};
