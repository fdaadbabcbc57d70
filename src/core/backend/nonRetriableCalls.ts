import type { ApiParams } from './apiParams';
import { ApiPaths } from './apiPaths';

/**
 * These calls create something, move money or can't be repeated. If their response is lost, the backend may
 * already have processed them.
 */
const paths: readonly string[] = [
  ApiPaths.postRegistration,
  ApiPaths.postResetUsername,
  ApiPaths.changePassword,
  ApiPaths.resetPassword,
  ApiPaths.deleteAccount,
  ApiPaths.postRequest,
  ApiPaths.postUserRequest,
  ApiPaths.postAgencyRequest,
  ApiPaths.postAgencyRequestByPhone,
  ApiPaths.sendEmailByTemplate,
  ApiPaths.postCustomEmail,
  ApiPaths.sendMailRefunds,
  ApiPaths.sendQuotation,
  ApiPaths.sendMngQuotation,
  ApiPaths.postManageInsurancePlan,
  ApiPaths.postOpenAccidentKasko,
  ApiPaths.postOpenAccidentNoKasko,
  ApiPaths.postOpenAccidentHome,
  ApiPaths.postBookingForm,
  ApiPaths.postBookingHomeForm,
  ApiPaths.postCreateIorpTicket,
  ApiPaths.postUploadDocumentsAndNote,
  ApiPaths.postQuestionnaire,
  ApiPaths.postIorpIncrementShowCounter,
  ApiPaths.postWeatherLocation,
];

export const MAX_ATTEMPTS = 3;

export const getMaxAttempts = ({ apiPath }: ApiParams) => (paths.includes(apiPath) ? 1 : MAX_ATTEMPTS);
