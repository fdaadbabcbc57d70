import { UserModel } from '@/access/models/user';
import { accidentDataFormatter, getSysDataFormatted } from '@/core/formatters/dates';
import { isRequired } from '@/core/validators/isRequired';
import { buildSezioneContattoEmployee } from '../contact';
import { buildOpenAccidentNotesEmployee } from '../notes';
import { getAuthorityLabel } from './labels';
import type { MessageInput } from './messageInput';

export const buildOpenAccidentHomeMessageEmployee = ({
  user,
  policy,
  accidentData,
  sessionId,
}: MessageInput) => ({
  Data_Evento: accidentDataFormatter(accidentData.date) ?? isRequired('accidentDate'),
  Dati_Polizza: {
    Numero_Polizza: policy.number,
    Codice_Agenzia: user.agencyCode,
    Partita_Iva_Contraente: user.pIva,
    Codice_Fiscale_Contraente: user.fiscalCode,
    Chiave_Anagrafica_Contraente: UserModel.findKMNVOf(user),
  },
  SessionId: sessionId,
  Dati_Evento: {
    Dinamica_Incidente: accidentData.eventDynamics,
    Codice_Autorita_Intervenuta: getAuthorityLabel(accidentData.authorityCode),
    Data_Ricezione: getSysDataFormatted(),
    Note_Pratica: buildOpenAccidentNotesEmployee({ accidentData }),
  },
  Sezione_Contatto: buildSezioneContattoEmployee(user),
});
