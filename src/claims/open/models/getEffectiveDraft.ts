import { AccidentType } from '@/core/kinds/accidentType';
import type { ClaimDraft } from './claimDraft';
import { CoverageType } from './kinds';
import { isAbroad } from './place';

/**
 * The draft for the summary and for sending, without the answers that no longer apply: an accident abroad, or one on
 * the cover `other`, is sent as free text and without a car shop. The store keeps those answers in case the customer
 * changes back.
 */
export const getEffectiveDraft = <Draft extends ClaimDraft>(draft: Draft): Draft => {
  const { accidentData, accidentType, coverageType } = draft;
  const hasOwnForm = accidentType === AccidentType.meAndCounterpart || coverageType === CoverageType.kasko;
  if (hasOwnForm && isAbroad(accidentData?.place))
    return {
      ...draft,
      accidentType: AccidentType.carOther,
      coverageType: undefined,
      cartoolData: undefined,
    };
  return coverageType === CoverageType.other ? { ...draft, cartoolData: undefined } : draft;
};
