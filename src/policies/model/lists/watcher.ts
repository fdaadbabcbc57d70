import { onLatest } from '@/core/workers/takeActions';
import {
  GET_INSURANCES_ARCHIVE_LOADING,
  GET_INSURANCES_BUTTONS_LOADING,
  GET_INSURANCES_LOADING,
  GET_INSURANCES_REFRESH_LOADING,
  GET_INSURANCES_TO_PURCHASE_LOADING,
} from '../actionTypes';
import { getClientInsurances } from './getClientInsurances';
import { getInsurancesButtons } from './getInsurancesButtons';
import { getInsuranceToPurchase } from './getInsuranceToPurchase';
import { getRefreshedClientInsurances } from './getRefreshedClientInsurances';

export function* actionWatcher() {
  // Separate watchers, so that loading one list doesn't cancel the other.
  yield onLatest(GET_INSURANCES_LOADING, getClientInsurances);
  yield onLatest(GET_INSURANCES_ARCHIVE_LOADING, getClientInsurances);
  yield onLatest(GET_INSURANCES_TO_PURCHASE_LOADING, getInsuranceToPurchase);
  yield onLatest(GET_INSURANCES_BUTTONS_LOADING, getInsurancesButtons);
  yield onLatest(GET_INSURANCES_REFRESH_LOADING, getRefreshedClientInsurances);
}
