import { AccidentType } from '@/core/kinds/accidentType';
import type { ClaimDraft } from './claimDraft';
import { CoverageType } from './kinds';

/**
 * The claim as it is shown and sent. One abroad is told in free words, whatever else was asked before; an Italian place
 * brings all of that back.
 */
export const asTold = <Draft extends ClaimDraft>(draft: Draft): Draft => {
  const { accidentData, accidentType, coverageType } = draft;
  const hasOwnForm = accidentType === AccidentType.meAndCounterpart || coverageType === CoverageType.kasko;
  return hasOwnForm && accidentData?.place?.nationCode === 'ES'
    ? { ...draft, accidentType: AccidentType.carOther, coverageType: undefined }
    : draft;
};
