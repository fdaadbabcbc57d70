import type { ComponentType } from 'react';
import { HomeAccidentDataInputPage } from '../facts/HomeAccidentDataInputPage';
import { KaskoAccidentDataInputPage } from '../facts/KaskoAccidentDataInputPage';
import { OtherAccidentDataInputPage } from '../facts/OtherAccidentDataInputPage';
import { OpenAccidentsPages } from '../models/pages';
import type { ClaimPageProps } from './claimPageProps';

/** What each page of a claim asks. */
export const pages: Partial<Record<OpenAccidentsPages, ComponentType<ClaimPageProps>>> = {
  [OpenAccidentsPages.kaskoAccidentDataInput]: KaskoAccidentDataInputPage,
  [OpenAccidentsPages.carOtherAccidentDataInput]: OtherAccidentDataInputPage,
  [OpenAccidentsPages.homeAccidentDataInput]: HomeAccidentDataInputPage,
  [OpenAccidentsPages.otherAccidentDataInput]: OtherAccidentDataInputPage,
};
