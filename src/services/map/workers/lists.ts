import { getInsurances } from '@/policies/model/selectors/slice';
import * as actions from '../actions';
import { readAgents, type AgentRecord } from '../models/readAgents';
import { readDoctors, type DoctorsAnswer } from '../models/readDoctors';
import { readHealthProducts, type HealthProductRecord } from '../models/readHealthProducts';
import { loadAnswer } from './loadAnswer';

export const getAgents = loadAnswer(
  (records: AgentRecord[]) => actions.getAgentsSuccess(readAgents(records)),
  actions.getAgentsError,
);

export const getHealthProducts = loadAnswer(
  (records: HealthProductRecord[], _, state) =>
    actions.getHealthProductsSuccess(readHealthProducts(records, getInsurances(state))),
  actions.getHealthProductsError,
);

export const getNationsList = loadAnswer(
  ({ Nazioni }: { Nazioni?: string[] }) => Nazioni && actions.getNationsListSuccess(Nazioni),
);

export const getSpecializations = loadAnswer(
  (
    { Branche }: { Branche?: string[] },
    { payload: { callback } }: ReturnType<typeof actions.getSpecializations>,
  ) => Branche && callback(Branche),
);

export const getDoctorList = loadAnswer(
  (
    { Medici }: { Medici?: actions.DoctorName[] },
    { payload: { callback } }: ReturnType<typeof actions.getDoctorsList>,
  ) => Medici && callback(Medici),
);

export const getHealthFacilitySpecializationsDoctors = loadAnswer(
  (
    answer: DoctorsAnswer,
    {
      payload: facilityCode,
    }: ReturnType<typeof actions.getHealthFacilitySpecializationsDoctorsLoadingAction>,
  ) =>
    actions.getHealthFacilitySpecializationsDoctorsSuccessAction({
      facilityCode,
      specializations: readDoctors(answer),
    }),
  actions.getHealthFacilitySpecializationsDoctorsErrorAction,
);
