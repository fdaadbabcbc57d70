import type { ComponentType } from 'react';
import { CartoolDataInputPage } from '../carShop/CartoolDataInputPage';
import { CartoolDataSummaryPage } from '../carShop/CartoolDataSummaryPage';
import { ChooseCartoolTypePage } from '../carShop/ChooseCartoolTypePage';
import { HomeAccidentDataInputPage } from '../accidentData/HomeAccidentDataInputPage';
import { KaskoAccidentDataInputPage } from '../accidentData/KaskoAccidentDataInputPage';
import { OtherAccidentDataInputPage } from '../accidentData/OtherAccidentDataInputPage';
import { CheckIsWeatherDamagePage } from '../home/pages/CheckIsWeatherDamagePage';
import { ChooseDamageCausePage } from '../home/pages/ChooseDamageCausePage';
import { ChooseDamagedGoodsPage } from '../home/pages/ChooseDamagedGoodsPage';
import { HomeAccidentStartPage } from '../home/pages/HomeAccidentStartPage';
import { OpenAccidentsPages } from '../models/pages';
import { InvolvedPeoplePresencePage } from '../people/InvolvedPeoplePresencePage';
import { CarAccidentStartPage } from '../start/CarAccidentStartPage';
import { ChooseCoverageTypePage } from '../start/ChooseCoverageTypePage';
import { ChooseCristalCompanyPage } from '../start/ChooseCristalCompanyPage';
import { SelectPlatePage } from '../start/SelectPlatePage';
import { ChooseBaremeAccidentReasonsPage } from '../twoVehicles/ChooseBaremeAccidentReasonsPage';
import { MeAndCounterpartAccidentDataInputPage } from '../twoVehicles/MeAndCounterpartAccidentDataInputPage';
import { MeAndCounterpartLastDataInputPage } from '../twoVehicles/MeAndCounterpartLastDataInputPage';
import type { ClaimPageProps } from './claimPageProps';

export const pages: Record<OpenAccidentsPages, ComponentType<ClaimPageProps>> = {
  [OpenAccidentsPages.selectPlate]: SelectPlatePage,
  [OpenAccidentsPages.carAccidentStart]: CarAccidentStartPage,
  [OpenAccidentsPages.chooseCoverageType]: ChooseCoverageTypePage,
  [OpenAccidentsPages.chooseCristalCompany]: ChooseCristalCompanyPage,
  [OpenAccidentsPages.kaskoAccidentDataInput]: KaskoAccidentDataInputPage,
  [OpenAccidentsPages.chooseCartoolType]: ChooseCartoolTypePage,
  [OpenAccidentsPages.cartoolDataInput]: CartoolDataInputPage,
  [OpenAccidentsPages.cartoolDataSummary]: CartoolDataSummaryPage,
  [OpenAccidentsPages.meAndCounterpartAccidentDataInput]: MeAndCounterpartAccidentDataInputPage,
  [OpenAccidentsPages.chooseBaremeAccidentReasons]: ChooseBaremeAccidentReasonsPage,
  [OpenAccidentsPages.meAndCounterpartLastDataInput]: MeAndCounterpartLastDataInputPage,
  [OpenAccidentsPages.involvedPeoplePresence]: InvolvedPeoplePresencePage,
  [OpenAccidentsPages.chooseCartoolTypeCounterpart]: ChooseCartoolTypePage,
  [OpenAccidentsPages.cartoolDataInputCounterpart]: CartoolDataInputPage,
  [OpenAccidentsPages.cartoolDataSummaryCounterpart]: CartoolDataSummaryPage,
  [OpenAccidentsPages.carOtherAccidentDataInput]: OtherAccidentDataInputPage,
  [OpenAccidentsPages.homeAccidentStart]: HomeAccidentStartPage,
  [OpenAccidentsPages.checkIsWeatherDamage]: CheckIsWeatherDamagePage,
  [OpenAccidentsPages.chooseDamageCause]: ChooseDamageCausePage,
  [OpenAccidentsPages.chooseDamagedGoods]: ChooseDamagedGoodsPage,
  [OpenAccidentsPages.homeAccidentDataInput]: HomeAccidentDataInputPage,
  [OpenAccidentsPages.otherAccidentDataInput]: OtherAccidentDataInputPage,
};
