import type { Briefing } from './appointment/briefing';
import type { PrivacyFlags } from '@/access/models/privacyFlags';
import type { LocalRequestStatusModel, SynchronizedRequestStatusModel } from './statuses/requestStatus';
import type { Upload } from './uploads/files';

export interface AgencyHours {
  data: string[];
  load: boolean;
  hasFailed?: boolean;
}

export interface RequestsState {
  /** Uploads by form id. The form that was opened last is active. */
  uploads: Partial<Record<string, Upload>>;
  /** Persisted on the device, even after a logout. */
  localRequestsStatus: LocalRequestStatusModel[];
  /** Undefined until they have loaded. */
  syncRequestsStatus?: SynchronizedRequestStatusModel[];
  /**
   * True while a request is being sent, and after a lost response or a server error until the next request has
   * asked the backend which ones are pending. Persisted, since the app may be closed meanwhile.
   */
  isResponseMissing?: boolean;
  /** Unsaved consents. */
  privacyFlags?: PrivacyFlags;
  /** `hours` are the agency's free slots of the chosen day. */
  appointmentRequest?: { briefing: Briefing; hours: AgencyHours };
}

export const requestsInitialState: RequestsState = {
  uploads: {},
  localRequestsStatus: [],
};
