import { onEvery, onLatest } from '@/core/workers/takeActions';
import {
  GET_INSURANCE_DETAIL_SUCCESS,
  GET_INSURANCES_BUTTONS_SUCCESS,
  SET_ADDITIONAL_INFO_LOADING,
} from '../actionTypes';
import { runSetAdditionalInfo } from './runSetAdditionalInfo';
import { setAdditionals } from './setAdditionals';

export function* actionWatcher() {
  yield onEvery([GET_INSURANCE_DETAIL_SUCCESS, GET_INSURANCES_BUTTONS_SUCCESS], runSetAdditionalInfo);
  yield onLatest(SET_ADDITIONAL_INFO_LOADING, setAdditionals);
}
