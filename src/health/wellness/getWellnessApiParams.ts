import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { settings } from '@/platform/settings';

/** The call that takes what was walked to the event service, which isn't our backend. */
export const getWellnessApiParams = (params: object): ApiParams => ({
  apiPath: ApiPaths.postWellness,
  baseUrl: settings.eventsUrl,
  method: 'post',
  removeDefault: true,
  headers: { Authorization: settings.eventsToken },
  params: { ...params },
});
