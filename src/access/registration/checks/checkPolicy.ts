import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { getInitialConfiguration } from '@/core/configuration/native';
import { encrypt } from '@/core/encryption/encrypt';
import { getTimestamp } from '@/core/formatters/dates';
import type { ShowResult } from '@/ui/modals/withLoadingModal';
import { readPersonCode } from '../../fields/readPersonCode';
import type { PolicyCheckPurpose } from '../actions';
import type { RegistrationInput, RegistrationUserInfo } from '../state';
import { callEncrypted, sendCiphertext, parseList, parseRecord } from './callEncrypted';
import { checkMinor } from './checkMinor';
import type { RegistrationRecord } from './checkPerson';
import {
  openSignUp,
  openUsernameRequest,
  showServiceError,
  showAlreadyRegistered,
  showGenericError,
  showCustomerNotFound,
  showNotRegistered,
} from './results';

interface ClientRecord {
  CodiceCliente: string | number;
  CodiceTipoCliente: string;
  Nome: string;
  Cognome: string;
}

type Way = (client: RegistrationUserInfo) => ShowResult;

const ways: Record<PolicyCheckPurpose, { registered: Way; unregistered: Way }> = {
  toRegister: { registered: () => showAlreadyRegistered, unregistered: openSignUp },
  alreadyRegistered: { registered: openUsernameRequest, unregistered: () => showNotRegistered },
};

/** Finds the owner of a policy. The next screen depends on `purpose` and on whether they have an account. */
export function* checkPolicy(
  purpose: PolicyCheckPurpose,
  input: RegistrationInput,
): SagaGenerator<ShowResult> {
  const { email, fiscalCodeOrPIvaToCheck: CodiceFiscale = '', insuranceNumber = '', matrix } = input;
  const person = readPersonCode(CodiceFiscale);

  const refusal = person.fiscalCode && (yield* checkMinor(person.fiscalCode));
  if (refusal) return refusal;

  const question = yield* encrypt({
    CodiceFiscale,
    Compagnia: getInitialConfiguration().company,
    StringaUnicaRegistrazione: matrix ?? insuranceNumber,
    TimeStamp: getTimestamp(),
  });
  if (!question) return showCustomerNotFound;

  const found = parseRecord<ClientRecord>(yield* sendCiphertext(ApiPaths.getClientRegistryCrypt, question));
  if (!found?.CodiceCliente) return showServiceError;

  const response = yield* callEncrypted(ApiPaths.registrationStatus, {
    CodiceFiscale,
    Timestamp: getTimestamp(),
  });
  if (!response) return showServiceError;
  const records = parseList<RegistrationRecord>(response);
  if (!records) return showGenericError;
  const clientCode = String(found.CodiceCliente);
  const record = records.find(({ CodiceCliente }) => String(CodiceCliente) === clientCode);
  return ways[purpose][record?.RegistrazioneCompletata ? 'registered' : 'unregistered']({
    clientCode,
    clientTypeCode: found.CodiceTipoCliente,
    name: found.Nome,
    lastName: found.Cognome,
    email,
    ...person,
    insuranceNumber,
    isScanned: Boolean(matrix),
  });
}
