import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getInsurancesButtonsErrorAction,
  getInsurancesButtonsSuccessAction,
  type getInsurancesButtonsLoadingAction,
} from '../actions/lists';
import { GET_INSURANCES_LOADING } from '../actionTypes';
import { InsuranceButtonModel } from '../cards/insuranceButton';
import type { ButtonRecord } from '../cards/insuranceRecord';
import { getInsurances } from '../selectors/slice';
import { joinButtons } from './joinButtons';

interface ButtonsResponse {
  GetBottoniByPolizzeResult: ButtonRecord[];
}

export function* getInsurancesButtons({ apiParams }: ReturnType<typeof getInsurancesButtonsLoadingAction>) {
  try {
    // Reloading the list cancels this request, because it loads the buttons again.
    const response = yield* fetchOrThrow<ButtonsResponse>(apiParams, {
      interruptAction: GET_INSURANCES_LOADING,
    });
    const buttons = readEach(
      response.GetBottoniByPolizzeResult,
      (record) => new InsuranceButtonModel(record),
    );
    yield* put(getInsurancesButtonsSuccessAction(joinButtons(yield* select(getInsurances), buttons)));
  } catch {
    yield* put(getInsurancesButtonsErrorAction());
  }
}
