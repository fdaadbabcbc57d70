import type { RootState } from '@/core/state';

const none: never[] = [];

/** Undefined once the form has been closed. */
export const getUpload = ({ request }: RootState, form: string) => request.uploads[form];

/** The form that was opened last is active: the one being filled in, or the one beneath its summary. */
const getActiveUpload = ({ request }: RootState) => Object.values(request.uploads).at(-1);

export const getActiveFormId = ({ request }: RootState) => Object.keys(request.uploads).at(-1) ?? '';
export const getSessionId = (state: RootState) => getActiveUpload(state)?.session;
export const getFiles = (state: RootState) => getActiveUpload(state)?.files ?? none;

export const getRequestPrivacyFlags = ({ request }: RootState) => request.privacyFlags;
export const getLocalRequestsStatusModel = ({ request }: RootState) => request.localRequestsStatus;
export const getSynchronizedRequestsStatusModel = ({ request }: RootState) =>
  request.syncRequestsStatus ?? none;
export const isResponseMissing = ({ request }: RootState) => request.isResponseMissing ?? false;
/** False while only the backend knows whether a request has already reached the agency. */
export const arePendingRequestsKnown = (state: RootState) =>
  state.request.syncRequestsStatus !== undefined && !isResponseMissing(state);

export const getBriefing = ({ request }: RootState) => request.appointmentRequest?.briefing;
/** Free slots of the chosen day. */
export const getAvailableHours = ({ request }: RootState) => request.appointmentRequest?.hours;
