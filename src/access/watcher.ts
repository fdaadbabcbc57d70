import { DO_LOGOUT_LOADING, DO_LOGOUT_SUCCESS, POST_REFRESH_TOKEN_LOADING } from '@/core/session';
import { onEveryQueued, onLeading, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { getAgencyByCode } from './customer/getAgencyByCode';
import { getAgencyDetailByCode } from './customer/getAgencyDetailByCode';
import { getBehaviours } from './customer/getBehaviours';
import { getCampaignsUser } from './customer/getCampaignsUser';
import { getCode } from './customer/getCode';
import { getCookies } from './customer/getCookies';
import { getKnmnvUser } from './customer/getKnmnvUser';
import { getRefundsUser } from './customer/getRefundsUser';
import { getUserInfo } from './customer/getUserInfo';
import { getBusinessWorkConditionsLoading, getWorkConditionsLoading } from './customer/getWorkConditions';
import { postUpdateLastAccess } from './customer/postUpdateLastAccess';
import { regDeviceFlow, registerDevice } from './customer/registerDevice';
import { cleanUpAfterLogout } from './login/cleanUpAfterLogout';
import { finishLogin } from './login/finishLogin';
import { getLoginUrl } from './login/getLoginUrl';
import { logoutAfterSaving } from './login/logoutAfterSaving';
import { postLogin } from './login/postLogin';
import { renewSession } from './login/renewSession';
import { getDeleteEnrollment } from './mfa/getDeleteEnrollment';
import { getEnrollments } from './mfa/getEnrollments';
import { getSmsChallenge } from './mfa/getSmsChallenge';
import { getSmsChallengeVerify } from './mfa/getSmsChallengeVerify';
import { getSmsEnrollment } from './mfa/getSmsEnrollment';
import { skipSmsCode } from './mfa/skipSmsCode';
import { changePassword } from './profile/changePassword';
import { editUserInfo } from './profile/editUserInfo';
import { getAccessMedicine } from './profile/getAccessMedicine';
import { getConsents } from './profile/getConsents';
import { postUpdateCCEPreference } from './profile/postUpdateCCEPreference';
import { resetPassword } from './recovery/resetPassword';

function* mfa() {
  yield onLeading(types.GET_ENROLLMENTS_LOADING, getEnrollments);
  yield onLeading(types.GET_SMS_ENROLLMENT_LOADING, getSmsEnrollment);
  // Latest: the screen shows the number of the SMS requested last.
  yield onLatest(types.GET_SMS_CHALLENGE_INIT_LOADING, getSmsChallenge);
  yield onLeading(types.GET_SMS_CHALLENGE_VERIFY_LOADING, getSmsChallengeVerify);
  yield onLeading(types.SET_MFA_IS_ENABLED_FROM_REMOTE, skipSmsCode);
  yield onLeading(types.GET_SMS_CHALLENGE_VERIFY_SUCCESS, finishLogin);
  yield onLeading(types.GET_DELETE_ENROLLMENT_LOADING, getDeleteEnrollment);
}

function* customer() {
  yield onLatest(types.GET_USER_CODE_BY_EMAIL_LOADING, getCode);
  yield onLeading(types.POST_UPDATE_LAST_ACCESS_LOADING, postUpdateLastAccess);
  // Latest: an older record would undo changes saved since.
  yield onLatest(types.GET_USER_BY_CODE_USER_LOADING, getUserInfo);
  // Latest: a voucher may have been spent since the previous request.
  yield onLatest(types.GET_REFUNDS_USER_LOADING, getRefundsUser);
  // Latest: a retry replaces a request whose response may be lost.
  yield onLatest(types.GET_KNMNV_USER_LOADING, getKnmnvUser);
  yield onLatest(types.GET_BEHAVIOURS_LOADING, getBehaviours);
  yield onLatest(types.GET_CAMPAIGNS_USER_LOADING, getCampaignsUser);
  yield onLatest(types.GET_COOKIES_LOADING, getCookies);
  yield onLatest(types.GET_AGENCY_BY_CODE_LOADING, getAgencyByCode);
  yield onLatest(types.GET_AGENCY_DETAIL_BY_CODE_LOADING, getAgencyDetailByCode);
  yield onLatest(types.GET_WORK_CONDITIONS_LOADING, getWorkConditionsLoading);
  yield onLatest(types.GET_BUSINESS_WORK_CONDITIONS_LOADING, getBusinessWorkConditionsLoading);
  yield onLeading(types.REGISTER_DEVICE_FLOW, regDeviceFlow);
  yield onLeading(types.REGISTER_DEVICE_LOADING, registerDevice);
}

function* profile() {
  yield onEveryQueued(types.EDIT_USER_PROFILE_LOADING, editUserInfo);
  yield onLatest(types.GET_CONSENTS_LOADING, getConsents);
  yield onLeading(types.GET_MEDICINE_ACCESS_LOADING, getAccessMedicine);
  yield onLeading(types.POST_UPDATE_CCE_PREFERENCE_LOADING, postUpdateCCEPreference);
  yield onLeading(types.CHANGE_PASSWORD_LOADING, changePassword);
  yield onLeading(types.RESET_PASSWORD_LOADING, resetPassword);
}

export function* actionWatcher() {
  yield onLeading(types.GET_LOGIN_URL_LOADING, getLoginUrl);
  yield onLeading(types.POST_LOGIN_LOADING, postLogin);
  yield onLeading([POST_REFRESH_TOKEN_LOADING, types.POST_REFRESH_TOKEN_BACKGROUND_LOADING], renewSession);
  yield onLeading(DO_LOGOUT_LOADING, logoutAfterSaving);
  yield* mfa();
  yield* customer();
  yield* profile();
}

/** Latest: each logout clears the login URL, so the last one must reload it. */
export function* logoutWatcher() {
  yield onLatest(DO_LOGOUT_SUCCESS, cleanUpAfterLogout);
}
