import type { ApiParams } from './apiParams';
import { ApiPaths } from './apiPaths';

const paths: readonly string[] = [
  ApiPaths.getServicesSearchAutocomplete,
  ApiPaths.getServicesAddressLookup,
  ApiPaths.getServicesSearchGeocode,
  ApiPaths.postWellness,
];

/**
 * External services must never get the gateway's key, and a 401 from them doesn't mean that the session has
 * expired.
 */
export const isExternal = ({ apiPath }: ApiParams) => paths.includes(apiPath);
