import { getSysDataFormatted } from '@/core/formatters/dates';
import { drawDocument } from '../preview/sites';
import { refuse } from '../refusal';
import { findForms, findFormTitles } from '../samples/fundForms';
import { type Call, type Endpoints, failure } from './endpoint';
import type { Person } from '../people';
import { takeFiles } from './fileStaging';
import { findPolicy } from './posizioneAssicurativa';

type CustomersCall = Call & { person: Person };

const checkPolicy = ({ person, params }: CustomersCall) =>
  findPolicy(person, ({ record }) => record.NumeroPolizza === params.NumeroPolizza);

const findTicket = ({ person, params }: CustomersCall) =>
  person.tickets.find(({ record }) => record.IdTicket === params.IdTicket) ??
  refuse(404, 'Richiesta non trovata.');

/** What customers ask their pension funds for. */
export const quarvo: Endpoints = {
  'ws/QuarvoService/1.0/GetAlberoDocumentiIORP': {
    method: 'get',
    needs: 'key',
    required: ['CodiceContrattoPIP'],
    answer: ({ params, origin }) => {
      const Albero = findForms(params.CodiceContrattoPIP, origin);
      return Albero ? { Success: true, Albero } : failure('Contratto sconosciuto.');
    },
  },

  'ws/QuarvoService/1.0/GetListaTicketIORP': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza'],
    answer: (call) => {
      const { record } = checkPolicy(call);
      const own = call.person.tickets.filter(({ policy }) => policy === record.NumeroPolizza);
      return { Success: true, Tickets: { IORPTicket: own.map((ticket) => ticket.record) } };
    },
  },

  'ws/QuarvoService/1.0/GetDettaglioTicketIORP': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'IdTicket'],
    answer: (call) => {
      const { detail } = findTicket(call);
      const Allegati = detail.Allegati.map((file) => ({ ...file, Url: file.Url && call.origin + file.Url }));
      return { Success: true, ...detail, Allegati };
    },
  },

  'ws/QuarvoService/1.0/CreazioneTicketIORP': {
    method: 'post',
    needs: 'token',
    required: [
      'CodiceCliente',
      'CodiceAgenzia',
      'NumeroPolizza',
      'CodiceContrattoPIP',
      'CodiceTipologiaTicket',
      'CodiceFamigliaDocumento',
      'CodiceTipologiaDocumento',
      'TitoloTicket',
    ],
    answer: (call) => {
      const { params, person } = call;
      const { CodiceFamigliaDocumento, CodiceTipologiaDocumento, CodiceTipologiaTicket, TitoloTicket } =
        params;
      const { record } = checkPolicy(call);
      const titles = findFormTitles(
        params.CodiceContrattoPIP,
        CodiceFamigliaDocumento,
        CodiceTipologiaDocumento,
      );
      if (CodiceFamigliaDocumento !== '-1' && !titles) return failure('Il fondo non ha questo modulo.');

      const IdTicket = String(8001 + person.tickets.length);
      const Stato = 'InBozza';
      person.tickets.push({
        policy: record.NumeroPolizza,
        record: {
          IdTicket,
          TitoloTicket,
          AperturaTicket: getSysDataFormatted(),
          TipologiaTicket: titles?.typology,
          CodiceFamigliaDocumento,
          TipologiaDocumento: titles?.request,
          CodiceTipologiaDocumento,
          CodiceTipologiaTicket,
          Stato,
        },
        detail: { Note: [], Descrizione: params.Descrizione, Stato, Allegati: [] },
      });
      return { Success: true, IdTicket };
    },
  },

  'ws/QuarvoService/1.0/UploadAllegatiENotaIORP': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdTicket', 'Stato'],
    answer: (call, world) => {
      const { record, detail } = findTicket(call);
      const { IdTicket, Nota, SessionID, Stato } = call.params;
      if (detail.Stato === 'Chiuso') return failure('La richiesta è chiusa.');
      if (detail.Stato !== Stato) return failure('Lo stato della richiesta è cambiato.');

      const names = takeFiles({ ...call, params: { SessionId: SessionID } }, world);
      const files = names.map((NomeFile) => ({ IdAllegato: `${IdTicket}-${NomeFile}`, NomeFile }));
      detail.Allegati.push(...files);
      if (Nota) {
        detail.Note.unshift({ Data: getSysDataFormatted(), Testo: Nota, TipoNota: 'Cliente' });
        record.Stato = detail.Stato = 'AttesaLavorazione';
      }
      return { Success: true };
    },
  },

  'ws/QuarvoService/1.0/GetAllegato': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'IdAllegato'],
    answer: ({ person, params }) => {
      const file = person.tickets
        .flatMap(({ detail }) => detail.Allegati)
        .find(({ IdAllegato }) => IdAllegato === params.IdAllegato);
      if (!file) return refuse(404, 'Allegato non trovato.');
      return {
        Success: true,
        FileName: file.NomeFile,
        MimeType: 'image/svg+xml',
        FileContent: Buffer.from(drawDocument(file.NomeFile, 'allegata')).toString('base64'),
      };
    },
  },

  'ws/GenerazioneDocumentiService/1.0/SalvaQuestionarioIORP': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'CodiceAgenzia', 'NumeroPolizza', 'DatiQuestionario'],
    answer: (call) => {
      const { record } = checkPolicy(call);
      const answers = Object.keys(call.params.DatiQuestionario).filter((key) => /^DOM[A0]NDA_/.test(key));
      if (answers.length !== 3) return failure('Il questionario non è completo.');
      const PdfUrl = `${call.origin}/sites/documenti?documento=questionario&polizza=${record.NumeroPolizza}`;
      return { Success: true, PdfUrl };
    },
  },

  'ws/GenerazioneDocumentiService/1.0/IncrementaVisualizzazioniQuestionarioIorp': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza', 'ResettaVisualizzazioni'],
    answer: (call) => {
      checkPolicy(call);
      return { Success: true };
    },
  },
};
