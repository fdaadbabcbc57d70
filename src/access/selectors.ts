import { createSelector } from 'reselect';
import { clock } from '@/core/clock';
import { CVN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import { isLusentaBuild } from '@/core/configuration/native';
import { DEMO_TOKEN, getToken } from '@/core/session';
import type { RootState } from '@/core/state';

export const getAccessToken = ({ auth }: RootState) => auth.accessToken;
export const getRefreshToken = ({ auth }: RootState) => auth.refreshToken;
export const getLoginUrlStateParams = ({ auth }: RootState) => auth.loginUrl;
export const getUrlLoginState = ({ auth }: RootState) => auth.loginUrl?.url;
/** Cookies of the identity provider, which sign the customer in to other sites. */
export const getCookies = ({ auth }: RootState) => auth.cookies;
export const getEmail = ({ auth }: RootState) => auth.email;
export const getPwd = ({ auth }: RootState) => auth.pwd;
export const getLoadLoginUrl = ({ auth }: RootState) => auth.loadLoginUrl;
/** With mfa, the login lasts until the enrolled phone numbers are loaded. */
export const getLoadLogin = ({ auth }: RootState) => auth.loadLogin || auth.mfa.enrollments.loading;
export const getInLogout = ({ auth }: RootState) => auth.inLogout;
export const getAuthError = ({ auth }: RootState) => auth.error;
const getIsReviewUser = ({ auth }: RootState) => auth.isReviewUser;

export const getMfaIsEnabledFromRemote = ({ auth }: RootState) => auth.mfa.isEnabledFromRemote;
export const getMfaBaseUrl = ({ auth }: RootState) => auth.mfa.baseUrl;
export const getMfaPhoneNumberState = ({ auth }: RootState) => auth.mfa.phoneNumberInput;
export const getEnrollment = ({ auth }: RootState) => auth.mfa.enrollment;
export const getChallengeSmsInitState = ({ auth }: RootState) => auth.mfa.challengeSms;
export const getDeleteEnrollmentState = ({ auth }: RootState) => auth.mfa.deleteEnrollment;

const getMfaAuth = ({ auth }: RootState) => auth.mfa.isAuth;

/** Lusenta requires the SMS code, except for the demo and the reviewers of the app stores. */
export const isSignedIn = (state: RootState) => {
  const token = getToken(state);
  const needsCode = isLusentaBuild() && token !== DEMO_TOKEN && !getIsReviewUser(state);
  return Boolean(token) && (!needsCode || getMfaAuth(state));
};

/** The password is accepted, but the SMS code isn't verified yet. */
export const isWaitingForCode = (state: RootState) => Boolean(getToken(state)) && !isSignedIn(state);

/**
 * Includes the edits that are still being saved: a form that started from older data would send that back.
 */
export const getUserInformation = createSelector(
  [({ auth }: RootState) => auth.user, ({ auth }: RootState) => auth.edits],
  (user, edits = []) => edits.reduce((edited, fields) => edited?.edit(fields), user),
);
export const isCustomerOutdated = ({ auth }: RootState) => auth.isUserOutdated ?? false;
export const isProfileSaving = ({ auth }: RootState) => Boolean(auth.edits?.length);
export const getClientType = ({ auth }: RootState) => auth.user?.clientType;
export const getPrivacyFlags = (state: RootState) => getUserInformation(state)?.privacyFlags;
export const getRefund = ({ auth }: RootState) => auth.user?.totalRefund.commonRefunds;
export const getSpecialRefund = ({ auth }: RootState) => auth.user?.totalRefund.specialRefunds;
export const getRefunds = ({ auth }: RootState) => auth.user?.refunds.commonRefunds;
export const getSpecialRefunds = ({ auth }: RootState) => auth.user?.refunds.specialRefunds;
export const getVouchers = (state: RootState) => [
  ...(getRefunds(state) ?? []),
  ...(getSpecialRefunds(state) ?? []),
];
/** The vouchers are requested after the campaigns, which decide whether the customer has any. */
export const areVouchersLoading = ({ auth }: RootState) => auth.campaigns.loading || auth.loadRefunds;
export const getAgency = ({ auth }: RootState) => auth.agency;
/** The agency is requested after the customer record: if that has failed, nothing is loading. */
export const isAgencyLoading = ({ auth }: RootState) => auth.loadAgency && !auth.error;
/** Some texts are different for employees. */
export const isCorvenaEmployee = ({ auth }: RootState) => auth.user?.agencyCode === CVN_AGENCY_DEFAULT;
export const getAllBehaviours = ({ auth }: RootState) => auth.behaviours;

/** Available from the login on, before the customer record is loaded. */
export const getClientCode = ({ auth }: RootState) => auth.user?.clientCode || auth.clientCode;

/** The customer's data for a quotation page. The backend encrypts it. */
export const getInfoForQuotation = ({ auth: { user } }: RootState, process: string) =>
  user &&
  [
    `CODICECLIENTE=${user.clientCode ?? ''}`,
    `CODICEUTENTE=${user.username ?? ''}`,
    `AGENZIA=${user.agencyCode ?? ''}`,
    `NOME=${user.name ?? ''}`,
    `COGNOME=${user.lastName ?? ''}`,
    `PROCESSO=${process.toUpperCase()}`,
    `TIMESTAMP=${clock.now()}`,
  ].join('&');
