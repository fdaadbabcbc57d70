import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { getInitialConfiguration } from '@/core/configuration/native';
import { encrypt } from '@/core/encryption/encrypt';
import { getTimestamp } from '@/core/formatters/dates';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { readPersonCode } from '../../fields/readPersonCode';
import type { PolicyCheckPurpose } from '../actions';
import type { RegistrationInput, RegistrationUserInfo } from '../state';
import { ask, askEncrypted, readList, readRecord } from './ask';
import { checkMinor } from './checkMinor';
import type { RegistrationRecord } from './checkPerson';
import {
  openSignUp,
  openUsernameRequest,
  refuseForNow,
  refuseRegistered,
  refuseUnchecked,
  refuseUnknown,
  refuseUnregistered,
} from './endings';

interface ClientRecord {
  CodiceCliente: string;
  CodiceTipoCliente: string;
  Nome: string;
  Cognome: string;
}

type Way = (client: RegistrationUserInfo) => Ending;

const ways: Record<PolicyCheckPurpose, { registered: Way; unregistered: Way }> = {
  toRegister: { registered: () => refuseRegistered, unregistered: openSignUp },
  alreadyRegistered: { registered: openUsernameRequest, unregistered: () => refuseUnregistered },
};

/** Finds the owner of a policy; the way on depends on whether he has an account. */
export function* checkPolicy(purpose: PolicyCheckPurpose, input: RegistrationInput): SagaGenerator<Ending> {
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
  if (!question) return refuseUnknown;

  const found = readRecord<ClientRecord>(yield* askEncrypted(ApiPaths.getClientRegistryCrypt, question));
  if (!found?.CodiceCliente) return refuseForNow;

  const answer = yield* ask(ApiPaths.registrationStatus, { CodiceFiscale, Timestamp: getTimestamp() });
  if (!answer) return refuseForNow;
  const records = readList<RegistrationRecord>(answer);
  if (!records) return refuseUnchecked;
  const record = records.find(({ CodiceCliente }) => CodiceCliente === found.CodiceCliente);
  return ways[purpose][record?.RegistrazioneCompletata ? 'registered' : 'unregistered']({
    clientCode: found.CodiceCliente,
    clientTypeCode: found.CodiceTipoCliente,
    name: found.Nome,
    lastName: found.Cognome,
    email,
    ...person,
    insuranceNumber,
    isScanned: Boolean(matrix),
  });
}
