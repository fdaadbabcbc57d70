import { createReducer, type ActionsOf } from '@/core/createReducer';
import { AccidentType } from '@/core/kinds/accidentType';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { getCartoolsSuccess } from '@/services/map/actions';
import type * as actions from './actions';
import type { ClaimDraft } from './models/claimDraft';
import { openAccidentInitialState, type OpenAccidentState } from './state';

const without = (keys: string[]) => Object.fromEntries(keys.map((key) => [key, undefined]));

const resetDraft = (state: OpenAccidentState) => ({
  ...without(Object.keys(state)),
  ...openAccidentInitialState,
});

type Parts = Required<
  Pick<
    ClaimDraft,
    'accidentData' | 'cartoolData' | 'driverData' | 'counterpartData' | 'agreementData' | 'involvedPeople'
  >
>;

/** Sets one field of a part of the draft. */
const answer =
  <Part extends keyof Parts, Field extends keyof Parts[Part]>(part: Part, field: Field) =>
  (value: Parts[Part][Field] | undefined, draft: OpenAccidentState) => ({
    [part]: { ...draft[part], [field]: value },
  });

type Known = ActionsOf<typeof actions> | ReturnType<typeof getCartoolsSuccess>;

export const accidentReducer = createReducer<OpenAccidentState, Known>(openAccidentInitialState, {
  BEGIN_OPEN_ACCIDENT: ({ screen }, state) => ({ ...resetDraft(state), screen, load: true }),
  BEGIN_OPEN_ACCIDENT_SUCCESS: (policy) => ({
    policy,
    load: false,
    plate: policy.plates?.length === 1 ? policy.plates[0] : undefined,
    accidentType: policy.type === InsuranceTypes.home ? AccidentType.home : undefined,
  }),
  BEGIN_OPEN_ACCIDENT_ERROR: () => ({ load: false, hasFailed: true }),
  RESET_OPEN_ACCIDENT: (plate, state) => ({
    ...resetDraft(state),
    ...(plate !== undefined && { plate, policy: state.policy, screen: state.screen }),
  }),

  SET_OPEN_ACCIDENT_TYPE: (accidentType) => ({ accidentType }),
  SET_OPEN_ACCIDENT_COVERAGE_TYPE: (coverageType) => ({ coverageType }),
  SET_OPEN_ACCIDENT_PLATE: (plate) => ({ plate }),

  SET_OPEN_ACCIDENT_PLACE: (place, { accidentData }) => ({
    accidentData: { ...accidentData, place: { ...accidentData?.place, ...place } },
  }),
  SET_OPEN_ACCIDENT_SUGGESTED_PLACE: answer('accidentData', 'suggestedPlace'),
  RESET_OPEN_ACCIDENT_PLACE: (_, { accidentData }) => ({
    accidentData: { ...accidentData, place: undefined, suggestedPlace: undefined },
  }),
  SET_OPEN_ACCIDENT_DATE: answer('accidentData', 'date'),
  SET_OPEN_ACCIDENT_AUTHORITY: answer('accidentData', 'authorityCode'),
  SET_OPEN_ACCIDENT_EVENT_DYNAMICS: answer('accidentData', 'eventDynamics'),
  SET_OPEN_ACCIDENT_PHONE_NUMBER: answer('accidentData', 'phoneNumber'),
  SET_OPEN_ACCIDENT_DRIVER_BAREME_CODE: answer('accidentData', 'driverAccidentBaremeCode'),
  SET_OPEN_ACCIDENT_COUNTERPART_BAREME_CODE: answer('accidentData', 'counterpartAccidentBaremeCode'),

  SET_OPEN_ACCIDENT_CARTOOL_SEARCH_POINT: (cartoolSearchPoint) => ({ cartoolSearchPoint }),
  // Ignores the searches of the services map and of earlier claims.
  GET_CARTOOLS_SUCCESS: ({ items: cartools, queryKey }, state) =>
    queryKey === state.cartoolSearchPoint ? { cartools } : state,
  SET_OPEN_ACCIDENT_CARTOOL_DATA_INFORMATION: (cartoolData) => ({ cartoolData }),
  SET_OPEN_ACCIDENT_CARTOOL_TYPE: answer('cartoolData', 'type'),
  SET_OPEN_ACCIDENT_CARTOOL_NAME: answer('cartoolData', 'name'),
  SET_OPEN_ACCIDENT_CARTOOL_ADDRESS: answer('cartoolData', 'address'),

  SET_OPEN_ACCIDENT_DRIVER_CODE: answer('driverData', 'code'),
  SET_OPEN_ACCIDENT_DRIVER_PERSONAL_DATA: answer('driverData', 'personalData'),
  SET_OPEN_ACCIDENT_COUNTERPART_CODE: answer('counterpartData', 'code'),
  SET_OPEN_ACCIDENT_COUNTERPART_VEHICLE_PLATE: answer('counterpartData', 'vehiclePlate'),
  SET_OPEN_ACCIDENT_COUNTERPART_PERSONAL_DATA: answer('counterpartData', 'personalData'),
  SET_OPEN_ACCIDENT_SIGNATURE: answer('agreementData', 'signature'),
  SET_OPEN_ACCIDENT_WITNESS_PEOPLE: answer('involvedPeople', 'witnesses'),
  SET_OPEN_ACCIDENT_INJURED_PEOPLE: ({ people, isInjuredPresent }, { involvedPeople }) => ({
    involvedPeople: { ...involvedPeople, injured: people, isInjuredPresent },
  }),

  SET_OPEN_ACCIDENT_HOME_INPUT: ({ key, value }) => ({ [key]: value }),
  RESET_OPEN_ACCIDENT_HOME_INPUTS: without,
  GET_COVERED_GUARANTEES_SUCCESS: (covered) => covered,
});
