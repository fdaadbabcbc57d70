import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { FlowPage } from '@/ui/flow/flowPages';
import { OpenAccidentsPages as pages } from './pages';

/** Progress bar of each page, from 0 to 1. The last page of every path has 1. */
const progress: Record<pages, number> = {
  [pages.selectPlate]: 0.05,
  [pages.carAccidentStart]: 0.1,
  [pages.chooseCoverageType]: 0.2,
  [pages.chooseCristalCompany]: 1,
  [pages.kaskoAccidentDataInput]: 0.3,
  [pages.chooseCartoolType]: 0.6,
  [pages.cartoolDataInput]: 0.75,
  [pages.cartoolDataSummary]: 1,
  [pages.meAndCounterpartAccidentDataInput]: 0.2,
  [pages.chooseBaremeAccidentReasons]: 0.3,
  [pages.meAndCounterpartLastDataInput]: 0.4,
  [pages.involvedPeoplePresence]: 0.5,
  [pages.chooseCartoolTypeCounterpart]: 0.7,
  [pages.cartoolDataInputCounterpart]: 0.8,
  [pages.cartoolDataSummaryCounterpart]: 1,
  [pages.carOtherAccidentDataInput]: 1,
  [pages.homeAccidentStart]: 0.2,
  [pages.checkIsWeatherDamage]: 0.4,
  [pages.chooseDamageCause]: 0.6,
  [pages.chooseDamagedGoods]: 0.8,
  [pages.homeAccidentDataInput]: 1,
  [pages.otherAccidentDataInput]: 1,
};

/** `Object.entries` sorts by page number, which is the order in the pager. */
export const claimPages = Object.entries(progress).map(([page, part]): FlowPage<pages> => ({
  name: Number(page),
  position: Number(page),
  progress: part,
}));

type Policy = Pick<InsuranceDetailModel, 'type' | 'numberOfPlates' | 'homeNewFlowEnabled'>;

const firstPages: Partial<Record<InsuranceTypes, (policy: Policy) => pages>> = {
  [InsuranceTypes.auto]: ({ numberOfPlates }) =>
    numberOfPlates === 1 ? pages.carAccidentStart : pages.selectPlate,
  [InsuranceTypes.home]: ({ homeNewFlowEnabled }) =>
    homeNewFlowEnabled ? pages.homeAccidentStart : pages.homeAccidentDataInput,
};

export const firstPageFromType = (policy: Policy) =>
  firstPages[policy.type]?.(policy) ?? pages.otherAccidentDataInput;

const titles: Partial<Record<InsuranceTypes, TextKey>> = {
  [InsuranceTypes.auto]: 'openAccident.open_accident_car',
  [InsuranceTypes.home]: 'openAccident.open_accident_home',
};

export const getTitle = (type: InsuranceTypes) => localeManager(titles[type] ?? 'openAccident.open_accident');
