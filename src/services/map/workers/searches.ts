import * as actions from '../actions';
import * as types from '../actionTypes';
import { readAgencies, readOneAgency } from '../models/readAgencies';
import { readCarShops } from '../models/readCarShops';
import { readForeignFacilities, readHealthFacilities } from '../models/readHealthFacilities';
import { readLiquidationCentres } from '../models/readLiquidationCentres';
import { createSearchWorker } from './createFetchWorker';

/** Workers of the searches, by action type. */
export const searches = {
  [types.GET_CARTOOLS_LOADING]: createSearchWorker(
    readCarShops,
    actions.getCartoolsSuccess,
    actions.getCartoolsError,
  ),
  [types.GET_HEALTH_FACILITIES_LOADING]: createSearchWorker(
    readHealthFacilities,
    actions.getHealthFacilitiesSuccess,
    actions.getHealthFacilitiesError,
  ),
  [types.GET_FOREIGN_HEALTH_LOADING]: createSearchWorker(
    readForeignFacilities,
    actions.getForeignHealthSuccess,
    actions.getForeignHealthError,
  ),
  [types.GET_CLD_BY_COORDS_LOADING]: createSearchWorker(
    readLiquidationCentres,
    actions.getCLDByCoordsSuccess,
    actions.getCLDByCoordsError,
  ),
  [types.GET_CLD_BY_AGENCY_LOADING]: createSearchWorker(
    readLiquidationCentres,
    actions.getCLDByAgencySuccess,
    actions.getCLDByAgencyError,
  ),
  [types.GET_AGENCIES_LOADING]: createSearchWorker(
    readAgencies,
    actions.getAgenciesSuccess,
    actions.getAgenciesError,
  ),
  [types.GET_AGENT_AGENCY_LOADING]: createSearchWorker(
    readOneAgency,
    actions.getAgentAgencySuccess,
    actions.getAgentAgencyError,
  ),
};
