import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isOver18fromFiscalCode } from '@/core/validators/fiscalCode';
import type { ShowResult } from '@/ui/modals/withLoadingModal';
import { showUnder18Error } from './results';

interface Permission {
  VerificaAbilitazioneMinorenneResult?: { Autorizzato?: boolean };
}

/** Minors need an explicit permission to sign up. */
export function* checkMinor(CodiceFiscale: string): SagaGenerator<ShowResult | undefined> {
  if (isOver18fromFiscalCode(CodiceFiscale)) return undefined;
  try {
    const { VerificaAbilitazioneMinorenneResult: permission } = yield* fetchOrThrow<Permission>(
      { apiPath: ApiPaths.getUnder18IsEnabled, params: { CodiceFiscale, canale: 'MX' } },
      { auth: false },
    );
    return permission?.Autorizzato === true ? undefined : showUnder18Error;
  } catch {
    return showUnder18Error;
  }
}
