import { put } from 'typed-redux-saga';
import { getNotificationsLoading } from '@/home/notifications/actions';
import {
  getAccidentsByUserLoadingAction,
  getInsurancesLoadingAction,
  getInsurancesToPurchaseLoading,
} from '@/policies/model/actions';
import { getServicesLoading } from '@/services/catalogue/actions';
import { registerDeviceFlow } from '../actions/device';

/** Loads the initial data of the other features. */
export function* loadFeaturesAfterLogin() {
  yield* put(getNotificationsLoading());
  yield* put(getServicesLoading());
  yield* put(getInsurancesLoadingAction());
  yield* put(getInsurancesLoadingAction(false));
  yield* put(getInsurancesToPurchaseLoading());
  yield* put(getAccidentsByUserLoadingAction());
  yield* put(registerDeviceFlow());
}
