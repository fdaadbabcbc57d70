import { idle, type LoadState } from '@/core/loadState';
import type { LoadsState } from './loads/reducer';
import type { AgencyModel } from './models/agency';
import type { BehaviourModel, CampaignModel } from './models/campaigns';
import type { ClientRecord } from './models/clientRecord';
import type { ProfessionsModel } from './models/professions';
import type { ChallengeModel, EnrollmentsModel, Factor } from './models/mfa';
import type { UserModel } from './models/user';

/** URL, headers and parameters for token requests to the identity provider. */
export interface LoginEndpoint {
  url: string;
  headers?: Record<string, string>;
  parameters?: Record<string, unknown>;
}

interface SmsChallengeState extends LoadState<ChallengeModel> {
  verify?: { loading: boolean; error: boolean; usedRetries: number };
}

export interface MfaState {
  /** The SMS code of this login is verified, or none was needed. */
  isAuth: boolean;
  isEnabledFromRemote: boolean;
  baseUrl?: string;
  phoneNumberInput: LoadState<Factor> & { dataToSend: { number: string; prefix: string } };
  enrollments: LoadState<EnrollmentsModel>;
  /** Phone number that the next SMS is sent to. */
  enrollment?: Factor;
  challengeSms?: SmsChallengeState;
  deleteEnrollment?: { loading: boolean; error: boolean; success: boolean };
}

/** The session and the signed-in customer. Never persisted. */
export interface AuthState {
  loginUrl?: LoginEndpoint;
  loadLoginUrl: boolean;
  loadLogin: boolean;
  /** True from the first logout until the app is closed: the biometric prompt no longer opens by itself. */
  inLogout: boolean;

  token?: string;
  accessToken?: string;
  refreshToken?: string;
  tokenType?: string;
  /** E-mail and URI-encoded password, kept until the client code is loaded. */
  email?: string;
  pwd?: string;
  isReviewUser: boolean;
  mfa: MfaState;

  /** Progress of the requests that the app sends again after an error. */
  loads: LoadsState;
  clientCode?: string;
  /** As the backend knows the customer, without the pending `edits`. */
  user?: UserModel;
  /** Changes of the record that are being saved, oldest first. */
  edits?: ClientRecord[];
  /** After a save without a response, or a failed reload, until the record has loaded again. */
  isUserOutdated?: boolean;
  load: boolean;
  error: boolean;
  agency?: AgencyModel;
  loadAgency: boolean;
  professions?: ProfessionsModel;
  /**
   * `loading` is true as soon as the customer record has arrived, although two other calls run before the
   * campaigns are requested.
   */
  campaigns: LoadState<CampaignModel[]>;
  loadRefunds: boolean;
  behaviours: LoadState<BehaviourModel[]>;
  /** Session cookies of the identity provider, by name. */
  cookies?: Record<string, unknown>;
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
  loads: {},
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
