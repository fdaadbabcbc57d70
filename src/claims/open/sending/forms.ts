import type { UserModel } from '@/access/models/user';
import { OpenAccidentType } from '@/core/analytics/insurance';
import { type ApiPath, ApiPaths } from '@/core/backend/apiPaths';
import { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { buildOpenAccidentCarCardScheme } from '../payloads/buildOpenAccidentCarCardScheme';
import { buildOpenAccidentCarCVTScheme } from '../payloads/buildOpenAccidentCarCVTScheme';
import { buildOpenAccidentHomeScheme } from '../payloads/buildOpenAccidentHomeScheme';
import type { ClaimDraft } from '../models/claimDraft';
import { CoverageType, HomeDamages } from '../models/kinds';

export interface Report {
  user: UserModel;
  policy: InsuranceDetailModel;
  draft: ClaimDraft;
  session?: string;
}

export interface Form {
  isFor: (draft: ClaimDraft) => boolean;
  apiPath: ApiPath;
  type: OpenAccidentType;
  /** The claims service requires an upload session even without files. */
  needsSession?: boolean;
  build: (report: Report) => Record<string, unknown>;
}

const requireSession = (session?: string) => {
  if (!session) throw new Error('Error: session id is required. Undefined in state.');
  return session;
};

/** Claims with an endpoint of their own; the first match counts. All others are sent as text. */
const forms: Form[] = [
  {
    isFor: ({ coverageType }) => coverageType === CoverageType.kasko,
    apiPath: ApiPaths.postOpenAccidentKasko,
    type: OpenAccidentType.onlyMe,
    needsSession: true,
    build: ({ user, policy, session, draft }) =>
      buildOpenAccidentCarCVTScheme(user, policy, requireSession(session), draft),
  },
  {
    isFor: ({ accidentType }) => accidentType === AccidentType.meAndCounterpart,
    apiPath: ApiPaths.postOpenAccidentNoKasko,
    type: OpenAccidentType.withOther,
    needsSession: true,
    build: ({ user, policy, session, draft }) =>
      buildOpenAccidentCarCardScheme(user, policy, requireSession(session), draft),
  },
  {
    isFor: ({ homeDamage }) => homeDamage === HomeDamages.things,
    apiPath: ApiPaths.postOpenAccidentHome,
    type: OpenAccidentType.home,
    build: ({ user, policy, session, draft }) => buildOpenAccidentHomeScheme(user, policy, draft, session),
  },
];

export const findForm = (draft: ClaimDraft) => forms.find(({ isFor }) => isFor(draft));
