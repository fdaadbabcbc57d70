import type { ComponentType } from 'react';
import { FooterLabel } from '@/core/analytics/footer';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import type { TextKey } from '@/core/texts/textKey';
import { HomeScreen } from '@/home/HomeScreen';
import { Menu } from '@/home/menu/Menu';
import { Notifications } from '@/home/notifications/tab/Notifications';
import { Profile } from '@/profile/tab/Profile';
import { Services } from '@/services/tab/Services';
import type { ImageKey } from '@/ui/images';
import type { TooltipIds } from '@/ui/tour/flows';

export interface Tab {
  name: PlainScreenName;
  title: string;
  icon: ImageKey;
  activeIcon?: ImageKey;
  screen: ComponentType;
  /** Name in the analytics. */
  section: FooterLabel;
  hint: TextKey;
  /** Raised round button in the middle. */
  isShield?: boolean;
  /** Steps of the tour that point at this tab. */
  tourSteps?: readonly TooltipIds[];
}

export const tabs: readonly Tab[] = [
  {
    name: Screens.home,
    title: 'Home',
    icon: 'ic_home',
    screen: HomeScreen,
    section: FooterLabel.Home,
    hint: 'accessibility.home_tabbar',
  },
  {
    name: Screens.profile,
    title: 'Profilo',
    icon: 'ic_profile',
    screen: Profile,
    section: FooterLabel.Profile,
    hint: 'accessibility.profile_tabbar',
  },
  {
    name: Screens.services,
    title: 'Servizi',
    icon: 'ic_shield',
    activeIcon: 'ic_shield_active',
    screen: Services,
    section: FooterLabel.Services,
    hint: 'accessibility.services_tabbar',
    isShield: true,
    tourSteps: ['homeTutorialServicesStep'],
  },
  {
    name: Screens.notifications,
    title: 'Notifiche',
    icon: 'ic_notifications',
    screen: Notifications,
    section: FooterLabel.Notifications,
    hint: 'accessibility.notifications_tabbar',
  },
  {
    name: Screens.menu,
    title: 'Menu',
    icon: 'ic_menu',
    screen: Menu,
    section: FooterLabel.Menu,
    hint: 'accessibility.menu_tabbar',
    tourSteps: ['homeTutorialMenuStep', 'homeAccidentOpenMenuStep'],
  },
];
