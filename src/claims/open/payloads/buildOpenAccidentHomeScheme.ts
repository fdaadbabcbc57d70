import { UserModel } from '@/access/models/user';
import type { AccidentData, ClaimDraft } from '@/claims/open/models/claimDraft';
import { accidentDataFormatter, getSysDataFormatted } from '@/core/formatters/dates';
import { buildSezioneContattoScheme } from './contact';
import { isRequired } from './isRequired';
import { buildOpenAccidentNotes } from './notes';

const buildGaranziaSelezionataScheme = ({ selectedCoverage, selectedCausal, selectedGood }: ClaimDraft) => ({
  codiceGaranzia: selectedCoverage?.code || isRequired('guaranteeCode'),
  codiceRamoTecnico: selectedCoverage?.technicalBranchCode || isRequired('technicalBranchCode'),
  codiceRischio: selectedCoverage?.riskCode || isRequired('riskCode'),
  codiceCob: selectedCoverage?.cobCode || isRequired('cobCode'),
  codiceCausaleSelezionata:
    (selectedCausal?.hasGoods ? selectedGood?.causalCode : selectedCausal?.code) || isRequired('code'),
});

const buildDatiEventoScheme = ({ place = {}, ...accidentData }: AccidentData = {}) => ({
  siglaNazione: place.nationCode ?? '',
  provincia: place.provinceCode ?? '',
  comune: place.city ?? '',
  localita: place.city || isRequired('address'),
  indirizzo: place.address || isRequired('address'),
  dinamicaIncidente: accidentData.eventDynamics,
  codiceAutoritaIntervenuta: accidentData.authorityCode,
  dataRicezione: getSysDataFormatted(),
  notePratica: buildOpenAccidentNotes({ accidentData }),
});

export const buildOpenAccidentHomeScheme = (
  user: UserModel,
  policy: { number: string },
  draft: ClaimDraft,
  sessionId?: string,
) => ({
  dataEvento: accidentDataFormatter(draft.accidentData?.date) ?? isRequired('accidentDate'),
  datiPolizza: {
    numeroPolizza: policy.number,
    codiceAgenzia: user.agencyCode,
    partitaIvaContraente: user.pIva,
    codiceFiscaleContraente: user.fiscalCode,
    chiaveAnagraficaContraente: UserModel.findKMNVOf(user),
  },
  SessionId: sessionId,
  garanziaSelezionata: buildGaranziaSelezionataScheme(draft),
  datiEvento: buildDatiEventoScheme(draft.accidentData),
  sezioneContatto: buildSezioneContattoScheme(user),
});
