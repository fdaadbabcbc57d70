import { idle, type LoadState } from '@/core/loadState';
import type { AgencyModel } from './models/agency';
import type { BehaviourModel, CampaignModel } from './models/campaigns';
import type { ClientRecord } from './models/clientRecord';
import type { ProfessionsModel } from './models/professions';
import type { ChallengeModel, EnrollmentsModel, Factor } from './models/mfa';
import type { UserModel } from './models/user';

/** Where and how the identity provider wants to be asked for tokens. */
export interface LoginEndpoint {
  url: string;
  headers?: Record<string, string>;
  parameters?: Record<string, unknown>;
}

interface SmsChallengeState extends LoadState<ChallengeModel> {
  verify?: { loading: boolean; error: boolean; usedRetries: number };
}

export interface MfaState {
  /** The SMS code of this login has been verified, or none was asked for. */
  isAuth: boolean;
  isEnabledFromRemote: boolean;
  baseUrl?: string;
  phoneNumberInput: LoadState<Factor> & { dataToSend: { number: string; prefix: string } };
  enrollments: LoadState<EnrollmentsModel>;
  /** The factor that the next SMS goes to. */
  enrollment?: Factor;
  challengeSms?: SmsChallengeState;
  deleteEnrollment?: { loading: boolean; error: boolean; success: boolean };
}

/** The signed-in customer. It lives in memory only. */
export interface AuthState {
  loginUrl?: LoginEndpoint;
  loadLoginUrl: boolean;
  loadLogin: boolean;
  /** True from the first logout until the app ends: no biometric prompt comes by itself any more. */
  inLogout: boolean;

  token?: string;
  accessToken?: string;
  refreshToken?: string;
  tokenType?: string;
  /** E-mail and password, the latter URI-encoded, are held until the client code has arrived. */
  email?: string;
  pwd?: string;
  isReviewUser: boolean;
  mfa: MfaState;

  clientCode?: string;
  /** As the backend knows him. */
  user?: UserModel;
  /** What is being saved of his record, the oldest first. */
  edits?: ClientRecord[];
  load: boolean;
  error: boolean;
  agency?: AgencyModel;
  loadAgency: boolean;
  professions?: ProfessionsModel;
  /** On their way from the customer's record on, over the calls that come before theirs. */
  campaigns: LoadState<CampaignModel[]>;
  loadRefunds: boolean;
  behaviours: LoadState<BehaviourModel[]>;
  /** The identity provider's session cookies by name. */
  cookies: Record<string, unknown>;
  hasMedicine?: unknown;
  isFontScaling?: boolean;
}

export const initialMfaState: MfaState = {
  isAuth: false,
  isEnabledFromRemote: true,
  phoneNumberInput: { ...idle, dataToSend: { number: '', prefix: '+39' } },
  enrollments: idle,
};

export const authInitialState: AuthState = {
  cookies: {},
  load: true,
  loadLogin: false,
  loadAgency: true,
  loadLoginUrl: true,
  inLogout: false,
  error: false,
  campaigns: idle,
  loadRefunds: false,
  behaviours: idle,
  mfa: initialMfaState,
  isReviewUser: false,
};
