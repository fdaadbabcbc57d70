import { ApiPaths } from '@/core/backend/apiPaths';

/** All requests to the health network share one path; `ServiceId` and `FunctionId` select the operation. */
export const getHealthNetworkApiParams = (ServiceId: string, FunctionId: string, params?: object) => ({
  apiPath: ApiPaths.getDispatcherBaApp,
  params: { ServiceId, FunctionId, ...params },
});
