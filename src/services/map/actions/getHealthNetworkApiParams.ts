import { ApiPaths } from '@/core/backend/apiPaths';

/** One path serves the whole health network; these two names tell what is asked. */
export const getHealthNetworkApiParams = (ServiceId: string, FunctionId: string, params?: object) => ({
  apiPath: ApiPaths.getDispatcherBaApp,
  params: { ServiceId, FunctionId, ...params },
});
