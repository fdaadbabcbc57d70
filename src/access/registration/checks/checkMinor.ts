import type { SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { isOver18fromFiscalCode } from '@/core/validators/fiscalCode';
import type { Ending } from '@/ui/modals/withLoadingModal';
import { refuseMinor } from './endings';

interface Permission {
  VerificaAbilitazioneMinorenneResult?: { Autorizzato?: boolean };
}

/** A minor signs up only with an explicit permission. */
export function* checkMinor(CodiceFiscale: string): SagaGenerator<Ending | undefined> {
  if (isOver18fromFiscalCode(CodiceFiscale)) return undefined;
  try {
    const { VerificaAbilitazioneMinorenneResult: permission } = yield* fetchAnswer<Permission>(
      { apiPath: ApiPaths.getUnder18IsEnabled, params: { CodiceFiscale, canale: 'MX' } },
      { auth: false },
    );
    return permission?.Autorizzato === true ? undefined : refuseMinor;
  } catch {
    return refuseMinor;
  }
}
