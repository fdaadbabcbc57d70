import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import { settings } from '@/platform/settings';

/** Request to the event service, which is separate from our backend. */
export const getWellnessApiParams = (params: object): ApiParams => ({
  apiPath: ApiPaths.postWellness,
  baseUrl: settings.eventsUrl,
  method: 'post',
  removeDefault: true,
  headers: { Authorization: settings.eventsToken },
  params: { ...params },
});
