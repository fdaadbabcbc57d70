import { onLeading, onLatest } from '@/core/workers/takeActions';
import {
  GET_BOOKING_AVAILABLE_EXAMS_LOADING,
  GET_BOOKING_HISTORY_INFO_LOADING,
  POST_BOOKING_FORM_LOADING,
  POST_BOOKING_HOME_FORM_LOADING,
} from './actionTypes';
import { postBookingHomeForm } from '../home/postBookingHomeForm';
import { getBookingHistoryInfo } from './history/getBookingHistoryInfo';
import { getBookingAvailableExams } from './host/getBookingAvailableExams';
import { postBookingForm } from './sending/postBookingForm';

export function* actionWatcher() {
  yield onLeading(GET_BOOKING_AVAILABLE_EXAMS_LOADING, getBookingAvailableExams);
  yield onLeading(POST_BOOKING_FORM_LOADING, postBookingForm);
  yield onLeading(POST_BOOKING_HOME_FORM_LOADING, postBookingHomeForm);
  yield onLatest(GET_BOOKING_HISTORY_INFO_LOADING, getBookingHistoryInfo);
}
