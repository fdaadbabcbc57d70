import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import type { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { Coverage, Good, StoredCausal } from './causal';
import type { CounterpartDriverCodeIndicators, DriverCodeIndicators, SignatureIndicator } from './choices';
import type { CartoolType, CoverageType, HomeDamages } from './kinds';
import type { Place } from './place';

export interface AccidentData {
  place?: Place;
  /** Filled in by searches. The customer may have typed over it in `place` since. */
  suggestedPlace?: Place;
  /** DD/MM/YYYY */
  date?: string;
  authorityCode?: string;
  eventDynamics?: string;
  phoneNumber?: string;
  /** Circumstance codes of the joint accident report. */
  driverAccidentBaremeCode?: string;
  counterpartAccidentBaremeCode?: string;
}

export interface HomeInputs {
  homeDamage?: HomeDamages;
  isThereAnyWeatherCausal?: boolean;
  isWeatherDamage?: boolean;
  selectedCausal?: StoredCausal;
  selectedGood?: Good;
  selectedCoverage?: Coverage;
}

/** Answers that the customer has given so far. Codes are those of the claims service. */
export interface ClaimDraft extends HomeInputs {
  /** Policy of the claim. Another one may be open in the store by now. */
  policy?: InsuranceDetailModel;
  accidentType?: AccidentType;
  coverageType?: CoverageType;
  plate?: string;
  accidentData?: AccidentData;
  cartoolData?: { type?: CartoolType; name?: string; address?: string };
  driverData?: { code?: DriverCodeIndicators; personalData?: InvolvedPersonData };
  counterpartData?: {
    code?: CounterpartDriverCodeIndicators;
    vehiclePlate?: string;
    personalData?: InvolvedPersonData;
  };
  agreementData?: { signature?: SignatureIndicator };
  /** Injured people aren't named: the form only asks whether there were any. */
  involvedPeople?: {
    witnesses?: InvolvedPersonData[];
    isInjuredPresent?: boolean;
    injured?: InvolvedPersonData[];
  };
  coverages?: Coverage[];
  causals?: StoredCausal[];
}
