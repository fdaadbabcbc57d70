import { DO_LOGOUT_SUCCESS, POST_REFRESH_TOKEN_LOADING } from '@/core/session';
import { onEvery, onFirst, onLatest } from '@/core/workers/take';
import { untilLogout } from '@/core/workers/untilLogout';
import * as types from './actionTypes';
import { getAgencyByCode } from './customer/getAgencyByCode';
import { getAgencyDetailByCode } from './customer/getAgencyDetailByCode';
import { getBehaviours } from './customer/getBehaviours';
import { getCampaignsUser } from './customer/getCampaignsUser';
import { getCode } from './customer/getCode';
import { getCookies } from './customer/getCookies';
import { getKnmnvUser } from './customer/getKnmnvUser';
import { getRefundsUser } from './customer/getRefundsUser';
import { getUserCode } from './customer/getUserCode';
import { getUserInfo } from './customer/getUserInfo';
import { getBusinessWorkConditions, getWorkConditions } from './customer/getWorkConditions';
import { postUpdateLastAccess } from './customer/postUpdateLastAccess';
import { regDeviceFlow, registerDevice } from './customer/registerDevice';
import { doLogout } from './login/doLogout';
import { getLoginUrl } from './login/getLoginUrl';
import { postLogin } from './login/postLogin';
import { postRefreshToken } from './login/postRefreshToken';
import { postRefreshTokenBackground } from './login/postRefreshTokenBackground';
import { getDeleteEnrollment } from './mfa/getDeleteEnrollment';
import { getEnrollments } from './mfa/getEnrollments';
import { getSmsChallenge } from './mfa/getSmsChallenge';
import { getSmsChallengeVerify } from './mfa/getSmsChallengeVerify';
import { getSmsEnrollment } from './mfa/getSmsEnrollment';
import { changePassword } from './profile/changePassword';
import { editUserInfo } from './profile/editUserInfo';
import { getAccessMedicine } from './profile/getAccessMedicine';
import { postUpdateCCEPreference } from './profile/postUpdateCCEPreference';
import { resetPassword } from './profile/resetPassword';

function* login() {
  yield onFirst(types.GET_LOGIN_URL_LOADING, getLoginUrl);
  yield onFirst(types.POST_LOGIN_LOADING, untilLogout(postLogin));
  yield onEvery(POST_REFRESH_TOKEN_LOADING, postRefreshToken);
  yield onEvery(types.POST_REFRESH_TOKEN_BACKGROUND_LOADING, postRefreshTokenBackground);
  yield onFirst(DO_LOGOUT_SUCCESS, doLogout);
}

function* secondFactor() {
  yield onFirst(types.GET_ENROLLMENTS_LOADING, getEnrollments);
  yield onFirst(types.GET_SMS_ENROLLMENT_LOADING, getSmsEnrollment);
  yield onFirst(types.GET_SMS_CHALLENGE_INIT_LOADING, getSmsChallenge);
  yield onFirst(types.GET_SMS_CHALLENGE_VERIFY_LOADING, getSmsChallengeVerify);
  yield onFirst(types.GET_SMS_CHALLENGE_VERIFY_SUCCESS, untilLogout(getUserCode));
  yield onFirst(types.GET_DELETE_ENROLLMENT_LOADING, getDeleteEnrollment);
}

function* customer() {
  yield onLatest(types.GET_USER_CODE_BY_EMAIL_LOADING, untilLogout(getCode));
  yield onFirst(types.POST_UPDATE_LAST_ACCESS_LOADING, untilLogout(postUpdateLastAccess));
  yield onEvery(types.GET_USER_BY_CODE_USER_LOADING, untilLogout(getUserInfo));
  yield onFirst(types.GET_KNMNV_USER_LOADING, untilLogout(getKnmnvUser));
  yield onFirst(types.GET_BEHAVIOURS_LOADING, untilLogout(getBehaviours));
  yield onFirst(types.GET_CAMPAIGNS_USER_LOADING, untilLogout(getCampaignsUser));
  yield onFirst(types.GET_REFUNDS_USER_LOADING, untilLogout(getRefundsUser));
  yield onFirst(types.GET_COOKIES_LOADING, untilLogout(getCookies));
  yield onEvery(types.GET_AGENCY_BY_CODE_LOADING, untilLogout(getAgencyByCode));
  yield onEvery(types.GET_AGENCY_DETAIL_BY_CODE_LOADING, untilLogout(getAgencyDetailByCode));
  yield onFirst(types.GET_WORK_CONDITIONS_LOADING, untilLogout(getWorkConditions));
  yield onFirst(types.GET_BUSINESS_WORK_CONDITIONS_LOADING, untilLogout(getBusinessWorkConditions));
  yield onFirst(types.REGISTER_DEVICE_FLOW, untilLogout(regDeviceFlow));
  yield onFirst(types.REGISTER_DEVICE_LOADING, untilLogout(registerDevice));
}

function* profile() {
  yield onFirst(types.EDIT_USER_PROFILE_LOADING, untilLogout(editUserInfo));
  yield onFirst(types.GET_MEDICINE_ACCESS_LOADING, untilLogout(getAccessMedicine));
  yield onFirst(types.POST_UPDATE_CCE_PREFERENCE_LOADING, postUpdateCCEPreference);
  yield onFirst(types.CHANGE_PASSWORD_LOADING, changePassword);
  yield onFirst(types.RESET_PASSWORD_LOADING, resetPassword);
}

/** Binds this feature's actions to its workers. */
export function* actionWatcher() {
  yield* login();
  yield* secondFactor();
  yield* customer();
  yield* profile();
}
