import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { localeManager } from '@/core/texts/localeManager';
import { isRequired } from '@/core/validators/isRequired';
import { failure } from '@/ui/modals/withLoadingModal';
import type { postMedvolaLoadingAction } from './actions';
import { getMedvolaAddress } from './addresses';
import { visitPartner } from './visitPartner';

interface Answer {
  Success?: boolean;
  DescrizioneErrore?: string;
  Token?: string;
  Url?: string;
}

/** Opens the telemedicine that a customer has without a policy. */
export function* postMedvola({ apiParams }: ReturnType<typeof postMedvolaLoadingAction>) {
  yield* visitPartner(function* () {
    const { Success, DescrizioneErrore, Token, Url } = yield* fetchAnswer<Answer>(apiParams);
    if (Success !== true) {
      return failure({ title: DescrizioneErrore || localeManager('loyalties.genericError') });
    }
    return getMedvolaAddress(Url || isRequired('Url'), Token || isRequired('Token'));
  });
}
