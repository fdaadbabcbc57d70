import { createSelector } from 'reselect';
import { clock } from '@/core/clock';
import { CVN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import { isLusentaBuild } from '@/core/configuration/native';
import { DEMO_TOKEN, getToken } from '@/core/session';
import type { RootState } from '@/core/state';
import { Flags, type PrivacyFlag } from '@/access/models/privacyFlags';

export const getAccessToken = ({ auth }: RootState) => auth.accessToken;
export const getRefreshToken = ({ auth }: RootState) => auth.refreshToken;
export const getLoginUrlStateParams = ({ auth }: RootState) => auth.loginUrl;
export const getUrlLoginState = ({ auth }: RootState) => auth.loginUrl?.url;
export const getEmail = ({ auth }: RootState) => auth.email;
export const getPwd = ({ auth }: RootState) => auth.pwd;
export const getLoadLoginUrl = ({ auth }: RootState) => auth.loadLoginUrl;
/** Where a second factor follows, the login lasts until it is known which. */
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

/** The second company lets nobody in before the SMS code, but for the demo's own login and the stores' reviewers. */
export const isSignedIn = (state: RootState) => {
  const token = getToken(state);
  const needsCode = isLusentaBuild() && token !== DEMO_TOKEN && !getIsReviewUser(state);
  return Boolean(token) && (!needsCode || getMfaAuth(state));
};

/** The password was right, the SMS code is still to come. */
export const isWaitingForCode = (state: RootState) => Boolean(getToken(state)) && !isSignedIn(state);

/** With what he saved last: the next screen must not start from anything older, and send that back. */
export const getUserInformation = createSelector(
  [({ auth }: RootState) => auth.user, ({ auth }: RootState) => auth.edits],
  (user, edits = []) => edits.reduce((edited, fields) => edited?.edit(fields), user),
);
export const isProfileSaving = ({ auth }: RootState) => Boolean(auth.edits?.length);
export const getFiscalCode = ({ auth }: RootState) => auth.user?.fiscalCode;
export const getPIva = ({ auth }: RootState) => auth.user?.pIva;
export const getClientType = ({ auth }: RootState) => auth.user?.clientType;
export const getPrivacyFlags = (state: RootState) => getUserInformation(state)?.privacyFlags;
export const getRefund = ({ auth }: RootState) => auth.user?.totalRefund.commonRefunds;
export const getSpecialRefund = ({ auth }: RootState) => auth.user?.totalRefund.specialRefunds;
export const getRefunds = ({ auth }: RootState) => auth.user?.refunds.commonRefunds;
export const getSpecialRefunds = ({ auth }: RootState) => auth.user?.refunds.specialRefunds;
export const getAgency = ({ auth }: RootState) => auth.agency;
/** Nobody asks for the agency of a customer whose own record is missing. */
export const isAgencyLoading = ({ auth }: RootState) => auth.loadAgency && !auth.error;
/** Some texts are worded for them. */
export const isCorvenaEmployee = ({ auth }: RootState) => auth.agency?.agencyCode === CVN_AGENCY_DEFAULT;
export const getAllBehaviours = ({ auth }: RootState) => auth.behaviours;

/** Known from the login on, before the customer's record has arrived. */
export const getClientCode = ({ auth }: RootState) => auth.user?.clientCode || auth.clientCode;

const consentsOf = (flags: Partial<Record<PrivacyFlag, string>>) =>
  Object.fromEntries(
    Object.values(Flags).map((flag) => [
      // This one consent goes by a shorter name in appointments.
      flag === Flags.FlagPrivacyComunicazioniCompagniaDigitale ? 'FlagComunicazioniCompagniaDigitale' : flag,
      flags[flag] === '1',
    ]),
  );

/** What an appointment request says of the customer. */
export const getParamsForAppointment = (state: RootState, agencyCode?: string) => {
  const user = getUserInformation(state);
  if (!user) return undefined;
  return {
    Cap: user.cap,
    CodiceAgenzia: agencyCode || user.agencyCode,
    CodiceCompagniaAgenzia: 1,
    Cognome: user.lastName,
    Comune: '',
    Email: user.email,
    ...consentsOf(user.privacyFlags),
    Indirizzo: user.address,
    Nome: user.name,
    Note: '',
    Telefono: user.cellPhone || user.phone,
  };
};

/** The customer as a quotation page wants it, before the backend encrypts it. */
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
