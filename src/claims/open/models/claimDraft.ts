import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import type { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { Coverage, Good, StoredCausal } from './causal';
import type { CounterpartDriverCodeIndicators, DriverCodeIndicators, SignatureIndicator } from './choices';
import type { CartoolType, CoverageType, HomeDamages } from './kinds';
import type { Place } from './place';

export interface AccidentData {
  place?: Place;
  /** What searches have filled in of the place. The customer may have typed something else over it since. */
  suggestedPlace?: Place;
  /** DD/MM/YYYY */
  date?: string;
  authorityCode?: string;
  eventDynamics?: string;
  phoneNumber?: string;
  /** Circumstances of the joint report, the customer's and the other's. */
  driverAccidentBaremeCode?: string;
  counterpartAccidentBaremeCode?: string;
}

/** What is asked on the pages of a home claim. */
export interface HomeInputs {
  homeDamage?: HomeDamages;
  /** The policy covers a cause that is a matter of the weather. */
  isThereAnyWeatherCausal?: boolean;
  isWeatherDamage?: boolean;
  selectedCausal?: StoredCausal;
  selectedGood?: Good;
  selectedCoverage?: Coverage;
}

/** What the customer has told of a claim so far. Codes are those of the claims service. */
export interface ClaimDraft extends HomeInputs {
  /** The claim's own, whichever policy is opened meanwhile. */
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
  /** Of people who were hurt only whether there were any is asked. */
  involvedPeople?: {
    witnesses?: InvolvedPersonData[];
    isInjuredPresent?: boolean;
    injured?: InvolvedPersonData[];
  };
  coverages?: Coverage[];
  causals?: StoredCausal[];
}
