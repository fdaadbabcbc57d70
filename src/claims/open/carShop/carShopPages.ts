import { AccidentType } from '@/core/kinds/accidentType';
import type { ClaimDraft } from '../models/claimDraft';
import { OpenAccidentsPages as pages } from '../models/pages';

const ownCarPages = {
  choice: pages.chooseCartoolType,
  input: pages.cartoolDataInput,
  recap: pages.cartoolDataSummary,
};

const twoVehiclePages: typeof ownCarPages = {
  choice: pages.chooseCartoolTypeCounterpart,
  input: pages.cartoolDataInputCounterpart,
  recap: pages.cartoolDataSummaryCounterpart,
};

/** Claims with two vehicles have their own car shop pages, because the pager shows pages in a fixed order. */
export const getCarShopPages = ({ accidentType }: ClaimDraft) =>
  accidentType === AccidentType.meAndCounterpart ? twoVehiclePages : ownCarPages;
