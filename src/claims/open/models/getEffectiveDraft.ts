import { AccidentType } from '@/core/kinds/accidentType';
import type { ClaimDraft } from './claimDraft';
import { CoverageType } from './kinds';
import { isAbroad } from './place';

/**
 * The claim as it is shown and sent. One abroad, or on another cover than kasko, is told in free words, and no car shop
 * goes with it, whatever else was asked before; an Italian place and the former cover bring all of that back.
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
