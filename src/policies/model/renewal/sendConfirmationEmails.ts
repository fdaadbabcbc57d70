import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { failure } from '@/ui/modals/withLoadingModal';
import type { AdditionalInfoModel } from '../additionalInfo/additionalInfo';
import type { InstalmentEmail, InstalmentEmailOptions } from '../additionalInfo/requests/installment';
import { runStepOnce } from './attempts/runStepOnce';
import type { Attempt } from './attempts/state';

type Write = (options: InstalmentEmailOptions) => InstalmentEmail;

/**
 * Builds the e-mails about a payment by transfer. Undefined if the policy's agency is unknown, because there
 * is no account to pay to.
 */
export const getEmailBuilder = (additionalInfo?: AdditionalInfoModel): Write | undefined => {
  const { agency, requests } = additionalInfo ?? {};
  const write = requests?.installment;
  return agency && write && ((options) => write(agency, options));
};

function* sendSummary(email: InstalmentEmail): SagaGenerator<boolean | undefined> {
  const params = {
    CodiceMailNonRegistrato: email.mailNotRegisteredCode,
    CodiceMailRegistrato: email.mailRegisteredCode,
    ParametriMail: email.mailParameters,
  };
  const response = yield* fetchOrThrow<{ OperationResult?: boolean }>(
    { apiPath: ApiPaths.postCustomEmail, method: 'post', params },
    { auth: false },
  );
  return response.OperationResult;
}

/** Sends an e-mail to the agency, then one to the customer. Returns true if both were sent. */
export function* sendConfirmationEmails(
  write: Write,
  attempt: Attempt,
  notifiesAgency = true,
): SagaGenerator<boolean> {
  const send = (isUser: boolean) => sendSummary(write({ isUser, refund: attempt.refund }));
  if (notifiesAgency && !(yield* runStepOnce(attempt, 'agency', () => send(false)))) return false;
  return (yield* send(true)) === true;
}

export const emailFailure = () => failure({ title: localeManager('insurances.service_error') });
