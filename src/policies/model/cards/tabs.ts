import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ImageKey } from '@/ui/images';
import * as titles from '../vocabulary/tabTitles';
import type { InsuranceCardModel } from './insuranceCard';

export interface PolicyTab {
  key: string;
  icon: ImageKey;
  title: string;
  data: InsuranceCardModel[];
}

const tab = (key: string, icon: ImageKey, title: string): PolicyTab => ({ key, icon, title, data: [] });

/**
 * Creates new tabs at each call, because `sortIntoTabs` fills them. Tabs with equally many policies keep this
 * order.
 */
const getTabsForInsurances = () => ({
  autoTravel: tab('auto', 'ic_insurance_auto', titles.AUTOTRAVEL),
  home: tab('home', 'ic_insurance_home', titles.HOME),
  saves: tab('saves', 'ic_insurance_saves', titles.SAVES),
  complementary: tab('complementary', 'ic_telemedicina', titles.COMPLEMENTARY),
  family: tab('family', 'ic_insurance_family', titles.FAMILY),
  business: tab('business', 'ic_insurance_business', titles.BUSINESS),
  other: tab('other', 'ic_anagrafica', titles.OTHER),
});

const tabOf = {
  [InsuranceTypes.auto]: 'autoTravel',
  [InsuranceTypes.travel]: 'autoTravel',
  [InsuranceTypes.home]: 'home',
  [InsuranceTypes.saves]: 'saves',
  [InsuranceTypes.saveLife]: 'complementary',
  [InsuranceTypes.family]: 'family',
  [InsuranceTypes.business]: 'business',
  [InsuranceTypes.other]: 'other',
} as const;

export const sortIntoTabs = (cards: InsuranceCardModel[]) => {
  const tabs = getTabsForInsurances();
  cards.forEach((card) => tabs[tabOf[card.type]].data.push(card));
  return tabs;
};
