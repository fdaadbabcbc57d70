import type { UserModel } from '@/access/models/user';
import type { ClaimDraft } from '@/claims/open/models/claimDraft';
import { CoverageType } from '@/claims/open/models/kinds';
import { AccidentType } from '@/core/kinds/accidentType';
import { flatten } from '../flatten';
import { buildOpenAccidentCarCardMessageEmployee } from './buildOpenAccidentCarCardMessageEmployee';
import { buildOpenAccidentCarCVTMessageEmployee } from './buildOpenAccidentCarCVTMessageEmployee';
import { buildOpenAccidentEmployee } from './buildOpenAccidentEmployee';
import { buildOpenAccidentHomeMessageEmployee } from './buildOpenAccidentHomeMessageEmployee';

const chooseText = ({ accidentType, coverageType }: ClaimDraft) => {
  if (coverageType === CoverageType.kasko) return buildOpenAccidentCarCVTMessageEmployee;
  if (accidentType === AccidentType.meAndCounterpart) return buildOpenAccidentCarCardMessageEmployee;
  if (accidentType === AccidentType.home) return buildOpenAccidentHomeMessageEmployee;
  return buildOpenAccidentEmployee;
};

/** Claims of the companies' employees are sent to their agency as text. */
export const createMessageEmployee = (user: UserModel, draft: ClaimDraft, sessionId?: string) => {
  const { accidentData, policy } = draft;
  if (!accidentData) throw new Error('Error: accidentData is required. Undefined received');
  if (!policy) throw new Error('Data is required. Undefined');
  return flatten(chooseText(draft)({ user, policy, draft, accidentData, sessionId }))
    .replace(/_/g, ' ')
    .replace(/,/g, '<br>');
};
