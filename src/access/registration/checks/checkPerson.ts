import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import { isOver18fromFiscalCode } from '@/core/validators/fiscalCode';
import type { ShowResult } from '@/ui/modals/withLoadingModal';
import type { RegistrationUserInfo } from '../state';
import { callEncrypted, parseList } from './callEncrypted';
import { checkMinor } from './checkMinor';
import { showUnder18Error, showAlreadyRegistered, showGenericError } from './results';

export interface RegistrationRecord {
  CodiceCliente?: string;
  RegistrazioneCompletata?: boolean;
}

/** The person must be allowed to sign up and have no account yet. */
export function* checkPerson({
  fiscalCode,
  pIva,
}: Pick<RegistrationUserInfo, 'fiscalCode' | 'pIva'>): SagaGenerator<ShowResult | undefined> {
  const refusal = fiscalCode && (yield* checkMinor(fiscalCode));
  if (refusal) return refusal;

  const response = yield* callEncrypted(ApiPaths.registrationStatus, {
    CodiceFiscale: fiscalCode,
    PartitaIva: pIva,
    Timestamp: new Date(clock.now()).toISOString(),
  });
  const records = parseList<RegistrationRecord>(response);
  if (!records) return showGenericError;
  if (!records[0]?.RegistrazioneCompletata) return undefined;
  return fiscalCode && !isOver18fromFiscalCode(fiscalCode) ? showUnder18Error : showAlreadyRegistered;
}
