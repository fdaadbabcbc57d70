import { capitalizeEveryFirstLetter, capitalizeFirstLetter } from '@/core/formatters/texts';
import { expectRecord, readEach } from './readItems';

export interface DoctorsAnswer {
  DettaglioMediciSottobranca?: { Branca?: string; Nominativo?: string[] }[];
}

export const readDoctors = (answer: DoctorsAnswer) =>
  readEach(expectRecord(answer).DettaglioMediciSottobranca ?? [], ({ Branca, Nominativo }) => ({
    specialization: capitalizeFirstLetter(Branca),
    doctors: (Nominativo ?? []).map(capitalizeEveryFirstLetter),
  }));
