import type { FilesViewModel } from './models/files';
import type { PrivacyFlags } from './models/privacyFlags';
import type { LocalRequestStatusModel } from './models/requestStatus';

export interface RequestsState {
  files: FilesViewModel[];
  load: boolean;
  /** Kept on the device, and through a logout. */
  localRequestsStatus: LocalRequestStatusModel[];
  syncRequestsStatus: unknown[];
  loadingCuralis: boolean;
  /** The open upload session. */
  session?: string;
  /** The consents being edited. */
  privacyFlags?: PrivacyFlags;
}

export const requestsInitialState: RequestsState = {
  files: [],
  load: false,
  localRequestsStatus: [],
  syncRequestsStatus: [],
  loadingCuralis: false,
};
