import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { TextKey } from '@/core/texts/textKey';
import type { ImageKey } from '@/ui/images';
import type { LoyaltySsoInfoModel } from '../loyalty/models/loyaltySsoInfo';
import { openLoyaltySite } from '../loyalty/openLoyaltySite';

/** Data that decides which rows are shown, and what they open. */
export interface MenuFacts {
  hasBusinessPolicy: boolean;
  loyaltySite?: LoyaltySsoInfoModel;
  openFeedback: () => void;
}

export interface MenuRow {
  title: TextKey;
  image: ImageKey;
  accessibilityHint: TextKey;
  isShown?: (facts: MenuFacts) => boolean;
  open: (facts: MenuFacts) => void;
}

export interface MenuSection {
  title: TextKey;
  accessibilityLabel: TextKey;
  rows: MenuRow[];
}

const select = (type: InsuranceTypes) => () => navigateTo(Screens.insuranceSelect, { type });

export const menuSections: MenuSection[] = [
  {
    title: 'menu.menu_insurances_list_title',
    accessibilityLabel: 'accessibility.accessibility_menu_insurances_label',
    rows: [
      {
        title: 'menu.menu_vehicles_item_title',
        image: 'ic_veicoli',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_car_hint',
        open: select(InsuranceTypes.auto),
      },
      {
        title: 'menu.menu_savings_item_title',
        image: 'ic_risparmio',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_savings_hint',
        open: select(InsuranceTypes.saves),
      },
      {
        title: 'menu.menu_house_item_title',
        image: 'ic_casa',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_home_hint',
        open: select(InsuranceTypes.home),
      },
      {
        title: 'menu.menu_family_item_title',
        image: 'ic_famiglia',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_family_hint',
        open: select(InsuranceTypes.family),
      },
      {
        title: 'menu.menu_business_item_title',
        image: 'ic_insurance_business',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_business_hint',
        isShown: ({ hasBusinessPolicy }) => hasBusinessPolicy,
        open: select(InsuranceTypes.business),
      },
      {
        title: 'menu.menu_insurances_archive_item_title',
        image: 'ic_anagrafica',
        accessibilityHint: 'accessibility.accessibility_menu_insurances_archive_hint',
        open: () => navigateTo(Screens.archive),
      },
    ],
  },
  {
    title: 'menu.menu_other_services_list_title',
    accessibilityLabel: 'accessibility.accessibility_menu_other_services_label',
    rows: [
      {
        title: 'menu.menu_5093_item_title',
        image: 'ic_loyalty',
        accessibilityHint: 'accessibility.accessibility_menu_other_services_loyalty_hint',
        isShown: ({ loyaltySite }) => !!loyaltySite,
        open: ({ loyaltySite }) => loyaltySite && openLoyaltySite(loyaltySite),
      },
      {
        title: 'menu.menu_estimator_item_title',
        image: 'ic_preventivatore',
        accessibilityHint: 'accessibility.accessibility_menu_other_services_quotation_hint',
        open: () => navigateTo(Screens.quotation),
      },
      {
        title: 'menu.menu_medallia_item_title',
        image: 'ic_questionnaire',
        accessibilityHint: 'accessibility.accessibility_menu_other_services_feedback_hint',
        open: ({ openFeedback }) => openFeedback(),
      },
    ],
  },
];
