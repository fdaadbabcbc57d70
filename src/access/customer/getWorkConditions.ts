import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getBusinessWorkConditionsErrorAction,
  getBusinessWorkConditionsSuccessAction,
  getWorkConditionsErrorAction,
  getWorkConditionsSuccessAction,
  type getBusinessWorkConditionsLoadingAction,
  type getWorkConditionsLoadingAction,
} from '../actions/professions';
import {
  BusinessProfessionsModel,
  ProfessionsModel,
  type MacroSector,
  type WorkCondition,
} from '../models/professions';

export function* getWorkConditionsLoading({ apiParams }: ReturnType<typeof getWorkConditionsLoadingAction>) {
  try {
    const conditions = yield* fetchOrThrow<WorkCondition[]>(apiParams);
    yield* put(getWorkConditionsSuccessAction(new ProfessionsModel(conditions)));
  } catch {
    yield* put(getWorkConditionsErrorAction());
  }
}

export function* getBusinessWorkConditionsLoading({
  apiParams,
}: ReturnType<typeof getBusinessWorkConditionsLoadingAction>) {
  try {
    const sectors = yield* fetchOrThrow<MacroSector[]>(apiParams);
    yield* put(getBusinessWorkConditionsSuccessAction(new BusinessProfessionsModel(sectors)));
  } catch {
    yield* put(getBusinessWorkConditionsErrorAction());
  }
}
