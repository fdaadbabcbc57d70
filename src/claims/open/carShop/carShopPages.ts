import { AccidentType } from '@/core/kinds/accidentType';
import type { ClaimDraft } from '../models/claimDraft';
import { OpenAccidentsPages as pages } from '../models/pages';

const ofOwnCar = {
  choice: pages.chooseCartoolType,
  input: pages.cartoolDataInput,
  recap: pages.cartoolDataSummary,
};

const ofTwoVehicles: typeof ofOwnCar = {
  choice: pages.chooseCartoolTypeCounterpart,
  input: pages.cartoolDataInputCounterpart,
  recap: pages.cartoolDataSummaryCounterpart,
};

/** A claim about two vehicles asks the same of the car shop, on pages further down its own way. */
export const getCarShopPages = ({ accidentType }: ClaimDraft) =>
  accidentType === AccidentType.meAndCounterpart ? ofTwoVehicles : ofOwnCar;
