/*
 * Builds the plain action objects through which the claim's pages and hooks change the open
 * accident's draft. Setters for a single answer come from the `answer` factory, whose payload is
 * undefined when the creator is called without a value. The others are written out because they
 * need a required argument, two values in one payload or no payload. The `as const` on each object
 * keeps its literal type, so code that switches on `type` can narrow the payload. Value types are
 * taken from `ClaimDraft` where possible, so a change to the draft shows up here as a compile
 * error.
 */
import type { InvolvedPersonData } from '@/claims/models/involvedPerson';
import type { AccidentType } from '@/core/kinds/accidentType';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { Coordinates } from '@/services/map/models/serviceMapItem';
import * as types from './actionTypes';
import type { ClaimDraft, HomeInputs } from './models/claimDraft';
import type { CoverageType } from './models/kinds';
import type { Place } from './models/place';

/** Loads the policy, and for a home its covered guarantees, before the claim's pages render. */
export const beginOpenAccidentAction = (insuranceKey: string, screen: string) =>
  ({ type: types.BEGIN_OPEN_ACCIDENT, payload: { insuranceKey, screen } }) as const;
/**
 * The payload is the loaded policy itself, not wrapped in an object like the payload of the begin
 * action.
 */
export const beginOpenAccidentSuccessAction = (policy: InsuranceDetailModel) =>
  ({ type: types.BEGIN_OPEN_ACCIDENT_SUCCESS, payload: policy }) as const;
/**
 * Carries no payload, so a handler learns that loading failed but not why.
 */
export const beginOpenAccidentErrorAction = () => ({ type: types.BEGIN_OPEN_ACCIDENT_ERROR }) as const;

/** With a plate, restarts the claim for the same policy and car. Without one, ends it. */
export const resetOpenAccidentAction = (plate?: string) =>
  ({ type: types.RESET_OPEN_ACCIDENT, payload: plate }) as const;

/**
 * Has no payload: whatever handles it has to read the answers from the state, so they must be
 * stored before this is dispatched.
 */
export const sendOpenAccidentAction = () => ({ type: types.SEND_OPEN_ACCIDENT }) as const;

/** Creates an action creator that sets one answer of the draft, or clears it when called without a value. */
const answer =
  <Type extends string>(type: Type) =>
  <Value>() =>
  (value?: Value) =>
    ({ type, payload: value }) as const;

/**
 * Removes undefined from a section of the draft, so that a field's type can be looked up in it, as
 * in `Driver['code']`. Without `NonNullable`, TypeScript rejects the lookup for a section that is
 * optional.
 */
type PartOf<Name extends keyof ClaimDraft> = NonNullable<ClaimDraft[Name]>;
type Driver = PartOf<'driverData'>;
type Counterpart = PartOf<'counterpartData'>;
type CarShop = PartOf<'cartoolData'>;

/**
 * The first call infers the literal action type and the second takes the value type by hand,
 * because TypeScript cannot infer one type argument of a call while another is given explicitly.
 * `setOpenAccidentTypeAction(AccidentType.me)` gives that value as payload, and
 * `setOpenAccidentTypeAction()` gives undefined.
 */
export const setOpenAccidentTypeAction = answer(types.SET_OPEN_ACCIDENT_TYPE)<AccidentType>();
export const setOpenAccidentCoverageAction = answer(types.SET_OPEN_ACCIDENT_COVERAGE_TYPE)<CoverageType>();
export const setOpenAccidentPlateAction = answer(types.SET_OPEN_ACCIDENT_PLATE)<string>();

/** Merged into the stored place. A field set to undefined is cleared. */
export const setOpenAccidentPlaceAction = (place: Place) =>
  ({ type: types.SET_OPEN_ACCIDENT_PLACE, payload: place }) as const;
/**
 * Kept apart from the claim's place: `usePlaceSearch` dispatches it for a chosen place that is not
 * abroad, laid over the previous suggestion, and reads it again to recover typed parts.
 */
export const setOpenAccidentSuggestedPlaceAction = answer(types.SET_OPEN_ACCIDENT_SUGGESTED_PLACE)<Place>();
/**
 * Needed before a place abroad is stored: the setter merges, so without this reset the fields of
 * the earlier place would remain beside the new nation.
 */
export const resetOpenAccidentPlaceAction = () => ({ type: types.RESET_OPEN_ACCIDENT_PLACE }) as const;
export const setOpenAccidentDateAction = answer(types.SET_OPEN_ACCIDENT_DATE)<string>();
export const setOpenAccidentAuthorityAction = answer(types.SET_OPEN_ACCIDENT_AUTHORITY)<string>();
export const setOpenAccidentEventDynamicsAction = answer(types.SET_OPEN_ACCIDENT_EVENT_DYNAMICS)<string>();
export const setOpenAccidentPhoneNumberAction = answer(types.SET_OPEN_ACCIDENT_PHONE_NUMBER)<string>();
export const setOpenAccidentDriverBaremeCodeAction = answer(
  types.SET_OPEN_ACCIDENT_DRIVER_BAREME_CODE,
)<string>();
export const setOpenAccidentCounterpartBaremeCodeAction = answer(
  types.SET_OPEN_ACCIDENT_COUNTERPART_BAREME_CODE,
)<string>();

/** Dispatch it before the search around this point, whose result then belongs to the claim. */
export const setOpenAccidentCartoolSearchPointAction = (point: Coordinates) =>
  ({ type: types.SET_OPEN_ACCIDENT_CARTOOL_SEARCH_POINT, payload: point }) as const;
/**
 * Replaces type, name and address in one dispatch, for a shop picked in the search. The three
 * creators below set one of these fields each.
 */
export const setOpenAccidentCartoolDataInformationAction = answer(
  types.SET_OPEN_ACCIDENT_CARTOOL_DATA_INFORMATION,
)<CarShop>();
export const setOpenAccidentCartoolTypeAction = answer(types.SET_OPEN_ACCIDENT_CARTOOL_TYPE)<
  CarShop['type']
>();
export const setOpenAccidentCartoolNameAction = answer(types.SET_OPEN_ACCIDENT_CARTOOL_NAME)<string>();
export const setOpenAccidentCartoolAddressAction = answer(types.SET_OPEN_ACCIDENT_CARTOOL_ADDRESS)<string>();

export const setOpenAccidentDriverCodeAction = answer(types.SET_OPEN_ACCIDENT_DRIVER_CODE)<Driver['code']>();
export const setOpenAccidentDriverPersonalDataAction = answer(
  types.SET_OPEN_ACCIDENT_DRIVER_PERSONAL_DATA,
)<InvolvedPersonData>();
export const setOpenAccidentCounterpartCodeAction = answer(types.SET_OPEN_ACCIDENT_COUNTERPART_CODE)<
  Counterpart['code']
>();
export const setOpenAccidentCounterpartVehiclePlateAction = answer(
  types.SET_OPEN_ACCIDENT_COUNTERPART_VEHICLE_PLATE,
)<string>();
export const setOpenAccidentCounterpartPersonalDataAction = answer(
  types.SET_OPEN_ACCIDENT_COUNTERPART_PERSONAL_DATA,
)<InvolvedPersonData>();
export const setOpenAccidentSignatureAction = answer(types.SET_OPEN_ACCIDENT_SIGNATURE)<
  PartOf<'agreementData'>['signature']
>();
export const setOpenAccidentWitnessPeopleAction = answer(types.SET_OPEN_ACCIDENT_WITNESS_PEOPLE)<
  InvolvedPersonData[]
>();
/**
 * The list and the flag travel together, so both change in one dispatch. If the caller leaves the
 * flag out, it is undefined in the payload, which is not the same as false.
 */
export const setOpenAccidentInjuredPeopleAction = (
  people: InvolvedPersonData[],
  isInjuredPresent?: boolean,
) => ({ type: types.SET_OPEN_ACCIDENT_INJURED_PEOPLE, payload: { people, isInjuredPresent } }) as const;

/**
 * A union with one member per home question, each tying a key to the value type of that same key.
 * A plain `{ key: keyof HomeInputs; value: ... }` would accept the key of one question with the
 * value of another. The `-?` keeps undefined from joining the union through optional keys.
 */
type HomeInput = { [Key in keyof HomeInputs]-?: { key: Key; value: HomeInputs[Key] } }[keyof HomeInputs];

export const setOpenAccidentHomeInputAction = (input: HomeInput) =>
  ({ type: types.SET_OPEN_ACCIDENT_HOME_INPUT, payload: input }) as const;
/**
 * Takes a list of keys, so several answers can be cleared in one dispatch.
 */
export const resetOpenAccidentHomeInputsAction = (keys: (keyof HomeInputs)[]) =>
  ({ type: types.RESET_OPEN_ACCIDENT_HOME_INPUTS, payload: keys }) as const;

/**
 * `Required` makes the caller supply all three fields, even those that the draft declares
 * optional.
 */
export const getCoveredGuaranteesSuccessAction = (
  covered: Required<Pick<ClaimDraft, 'coverages' | 'causals' | 'isThereAnyWeatherCausal'>>,
) => ({ type: types.GET_COVERED_GUARANTEES_SUCCESS, payload: covered }) as const;
