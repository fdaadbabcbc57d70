import { getInsurances } from '@/policies/model/selectors/slice';
import * as actions from '../actions';
import { readAgents, type AgentRecord } from '../models/readAgents';
import { readDoctors, type DoctorsResponse } from '../models/readDoctors';
import { readHealthProducts, type HealthProductRecord } from '../models/readHealthProducts';
import { createFetchWorker } from './createFetchWorker';

export const getAgents = createFetchWorker(
  (records: AgentRecord[]) => actions.getAgentsSuccess(readAgents(records)),
  actions.getAgentsError,
);

export const getHealthProducts = createFetchWorker(
  (records: HealthProductRecord[], _, state) =>
    actions.getHealthProductsSuccess(readHealthProducts(records, getInsurances(state))),
  actions.getHealthProductsError,
);

export const getNationsList = createFetchWorker(
  ({ Nazioni }: { Nazioni?: string[] }) => Nazioni && actions.getNationsListSuccess(Nazioni),
);

export const fetchSpecializations = createFetchWorker(
  (
    { Branche }: { Branche?: string[] },
    { payload: { callback } }: ReturnType<typeof actions.getSpecializations>,
  ) => Branche && callback(Branche),
);

export const getDoctorList = createFetchWorker(
  (
    { Medici }: { Medici?: actions.DoctorName[] },
    { payload: { callback } }: ReturnType<typeof actions.getDoctorsList>,
  ) => Medici && callback(Medici),
);

export const getHealthFacilitySpecializationsDoctors = createFetchWorker(
  (
    response: DoctorsResponse,
    {
      payload: facilityCode,
    }: ReturnType<typeof actions.getHealthFacilitySpecializationsDoctorsLoadingAction>,
  ) =>
    actions.getHealthFacilitySpecializationsDoctorsSuccessAction({
      facilityCode,
      specializations: readDoctors(response),
    }),
  actions.getHealthFacilitySpecializationsDoctorsErrorAction,
);
