import type { ComponentType } from 'react';
import { HomeAccidentDataInputPage } from '../facts/HomeAccidentDataInputPage';
import { KaskoAccidentDataInputPage } from '../facts/KaskoAccidentDataInputPage';
import { OtherAccidentDataInputPage } from '../facts/OtherAccidentDataInputPage';
import { OpenAccidentsPages } from '../models/pages';
import { InvolvedPeoplePresencePage } from '../people/InvolvedPeoplePresencePage';
import { ChooseBaremeAccidentReasonsPage } from '../twoVehicles/ChooseBaremeAccidentReasonsPage';
import { MeAndCounterpartAccidentDataInputPage } from '../twoVehicles/MeAndCounterpartAccidentDataInputPage';
import { MeAndCounterpartLastDataInputPage } from '../twoVehicles/MeAndCounterpartLastDataInputPage';
import type { ClaimPageProps } from './claimPageProps';

/** What each page of a claim asks. */
export const pages: Partial<Record<OpenAccidentsPages, ComponentType<ClaimPageProps>>> = {
  [OpenAccidentsPages.kaskoAccidentDataInput]: KaskoAccidentDataInputPage,
  [OpenAccidentsPages.meAndCounterpartAccidentDataInput]: MeAndCounterpartAccidentDataInputPage,
  [OpenAccidentsPages.chooseBaremeAccidentReasons]: ChooseBaremeAccidentReasonsPage,
  [OpenAccidentsPages.meAndCounterpartLastDataInput]: MeAndCounterpartLastDataInputPage,
  [OpenAccidentsPages.involvedPeoplePresence]: InvolvedPeoplePresencePage,
  [OpenAccidentsPages.carOtherAccidentDataInput]: OtherAccidentDataInputPage,
  [OpenAccidentsPages.homeAccidentDataInput]: HomeAccidentDataInputPage,
  [OpenAccidentsPages.otherAccidentDataInput]: OtherAccidentDataInputPage,
};
