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
  /** Those of every open form, by the form; the one opened last is in front. */
  uploads: Partial<Record<string, Upload>>;
  /** Kept on the device, and through a logout. */
  localRequestsStatus: LocalRequestStatusModel[];
  syncRequestsStatus: SynchronizedRequestStatusModel[];
  /** Since the last accepted request, the answer to another was lost. */
  isAnswerLost?: boolean;
  /** The consents being edited. */
  privacyFlags?: PrivacyFlags;
  /** With the agency's free slots of the chosen day. */
  appointmentRequest?: { briefing: Briefing; hours: AgencyHours };
}

export const requestsInitialState: RequestsState = {
  uploads: {},
  localRequestsStatus: [],
  syncRequestsStatus: [],
};
