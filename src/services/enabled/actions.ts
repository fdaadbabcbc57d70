import { ApiPaths } from '@/core/backend/apiPaths';
import { GET_SERVICES_LOADING } from './actionTypes';

export const getServicesLoading = () =>
  ({ type: GET_SERVICES_LOADING, apiParams: { apiPath: ApiPaths.getServices } }) as const;
