import dayjs from 'dayjs';
import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import { getInitialConfiguration } from '@/core/configuration/native';
import { encrypt } from '@/core/encryption/encrypt';
import { isFiscalCode } from '@/core/validators/fiscalCode';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { getClientByInsuranceSuccess, type PolicyCheckPurpose } from '../actions';
import { getInputRegistration } from '../selectors';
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

const ways: Record<PolicyCheckPurpose, { registered: Ending; unregistered: Ending }> = {
  toRegister: { registered: refuseRegistered, unregistered: openSignUp },
  alreadyRegistered: { registered: openUsernameRequest, unregistered: refuseUnregistered },
};

const now = () => dayjs(clock.now()).format();

/** Finds the owner of a policy; the way on depends on whether he has an account. */
export function* checkPolicy(purpose: PolicyCheckPurpose): SagaGenerator<Ending> {
  const input = yield* select(getInputRegistration);
  const { fiscalCodeOrPIvaToCheck: CodiceFiscale = '' } = input;

  const refusal = isFiscalCode(CodiceFiscale) && (yield* checkMinor(CodiceFiscale));
  if (refusal) return refusal;

  const question = yield* encrypt({
    CodiceFiscale,
    Compagnia: getInitialConfiguration().company,
    StringaUnicaRegistrazione: input.matrix ?? input.insuranceNumber ?? '',
    TimeStamp: now(),
  });
  if (!question) return refuseUnknown;

  const found = readRecord<ClientRecord>(yield* askEncrypted(ApiPaths.getClientRegistryCrypt, question));
  if (!found?.CodiceCliente) return refuseForNow;
  const { CodiceCliente: clientCode, CodiceTipoCliente: clientTypeCode } = found;
  yield* put(
    getClientByInsuranceSuccess({ clientCode, clientTypeCode, name: found.Nome, lastName: found.Cognome }),
  );

  const answer = yield* ask(ApiPaths.registrationStatus, { CodiceFiscale, Timestamp: now() });
  if (!answer) return refuseForNow;
  const records = readList<RegistrationRecord>(answer);
  if (!records) return refuseUnchecked;
  const record = records.find(({ CodiceCliente }) => CodiceCliente === clientCode);
  return ways[purpose][record?.RegistrazioneCompletata ? 'registered' : 'unregistered'];
}
