import { expectRecord } from '@/core/backend/expectRecord';
import { readEach } from '@/core/backend/readEach';
import { capitalizeEveryFirstLetter, capitalizeFirstLetter } from '@/core/formatters/texts';

export interface DoctorsAnswer {
  DettaglioMediciSottobranca?: { Branca?: string; Nominativo?: string[] }[];
}

export const readDoctors = (answer: DoctorsAnswer) =>
  readEach(expectRecord(answer).DettaglioMediciSottobranca ?? [], ({ Branca, Nominativo }) => ({
    specialization: capitalizeFirstLetter(Branca),
    doctors: (Nominativo ?? []).map(capitalizeEveryFirstLetter),
  }));
