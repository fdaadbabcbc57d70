import type { ApiParams } from './apiParams';
import { ApiPaths } from './apiPaths';

const paths: readonly string[] = [
  ApiPaths.getServicesSearchAutocomplete,
  ApiPaths.getServicesAddressLookup,
  ApiPaths.getServicesSearchGeocode,
  ApiPaths.postWellness,
];

/** Somebody else's: it must never see the gateway's key, and its refusal says nothing of the customer's session. */
export const isExternal = ({ apiPath }: ApiParams) => paths.includes(apiPath);
