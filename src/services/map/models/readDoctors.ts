import { expectRecord } from '@/core/backend/expectRecord';
import { readEach } from '@/core/backend/readEach';
import { capitalizeEveryFirstLetter, capitalizeFirstLetter } from '@/core/formatters/texts';

export interface DoctorsResponse {
  DettaglioMediciSottobranca?: { Branca?: string; Nominativo?: string[] }[];
}

export const readDoctors = (response: DoctorsResponse) =>
  readEach(expectRecord(response).DettaglioMediciSottobranca ?? [], ({ Branca, Nominativo }) => ({
    specialization: capitalizeFirstLetter(Branca),
    doctors: (Nominativo ?? []).map(capitalizeEveryFirstLetter),
  }));
