import { logEvent } from '@/platform/thirdParty/analytics';
import { FooterEvents } from './footer';
import { formattedString } from './interaction';

export const MenuAnalytics = {
  setMenuEvent: (section: string, item: string) =>
    logEvent('menu', { label: `menu/${formattedString(section)}/${formattedString(item)}` }),

  setFooterEvent: FooterEvents.onFooterPress,
};
