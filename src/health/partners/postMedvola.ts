import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { localeManager } from '@/core/texts/localeManager';
import { isRequired } from '@/core/validators/isRequired';
import { failure } from '@/ui/modals/withLoadingModal';
import type { postMedvolaLoadingAction } from './actions';
import { getMedvolaUrl } from './urls';
import { openPartnerPage } from './openPartnerPage';

interface Response {
  Success?: boolean;
  DescrizioneErrore?: string;
  Token?: string;
  Url?: string;
}

/** Opens the telemedicine that is independent of policies. */
export function* postMedvola({ apiParams }: ReturnType<typeof postMedvolaLoadingAction>) {
  yield* openPartnerPage(function* () {
    const { Success, DescrizioneErrore, Token, Url } = yield* fetchOrThrow<Response>(apiParams);
    if (Success !== true) {
      return failure({ title: DescrizioneErrore || localeManager('loyalties.genericError') });
    }
    return getMedvolaUrl(Url || isRequired('Url'), Token || isRequired('Token'));
  });
}
