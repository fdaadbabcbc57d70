import type { ComponentType } from 'react';
import { HomeAccidentDataInputPage } from '../facts/HomeAccidentDataInputPage';
import { KaskoAccidentDataInputPage } from '../facts/KaskoAccidentDataInputPage';
import { OtherAccidentDataInputPage } from '../facts/OtherAccidentDataInputPage';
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

/** What each page of a claim asks. */
export const pages: Partial<Record<OpenAccidentsPages, ComponentType<ClaimPageProps>>> = {
  [OpenAccidentsPages.selectPlate]: SelectPlatePage,
  [OpenAccidentsPages.carAccidentStart]: CarAccidentStartPage,
  [OpenAccidentsPages.chooseCoverageType]: ChooseCoverageTypePage,
  [OpenAccidentsPages.chooseCristalCompany]: ChooseCristalCompanyPage,
  [OpenAccidentsPages.kaskoAccidentDataInput]: KaskoAccidentDataInputPage,
  [OpenAccidentsPages.meAndCounterpartAccidentDataInput]: MeAndCounterpartAccidentDataInputPage,
  [OpenAccidentsPages.chooseBaremeAccidentReasons]: ChooseBaremeAccidentReasonsPage,
  [OpenAccidentsPages.meAndCounterpartLastDataInput]: MeAndCounterpartLastDataInputPage,
  [OpenAccidentsPages.involvedPeoplePresence]: InvolvedPeoplePresencePage,
  [OpenAccidentsPages.carOtherAccidentDataInput]: OtherAccidentDataInputPage,
  [OpenAccidentsPages.homeAccidentDataInput]: HomeAccidentDataInputPage,
  [OpenAccidentsPages.otherAccidentDataInput]: OtherAccidentDataInputPage,
};
