import type { RootState } from '@/core/state';

export const getSessionId = ({ request }: RootState) => request.session;
export const getFiles = ({ request }: RootState) => request.files;
export const getRequestPrivacyFlags = ({ request }: RootState) => request.privacyFlags;
