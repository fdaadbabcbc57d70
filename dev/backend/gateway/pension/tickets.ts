import { getSysDataFormatted } from '@/core/formatters/dates';
import type { Person } from '../../people';
import { drawDocument } from '../../preview/sites';
import { throwHttpError } from '../../httpError';
import { findForms, findFormTitles } from '../../samples/pension/fundForms';
import { type Endpoints, failure } from '../endpoint';
import { takeFiles } from '../requests/uploads';
import { findNumberedPolicy } from '../policies/findPolicy';

const findTicket = ({ tickets }: Person, id: string) =>
  tickets.find(({ record }) => record.IdTicket === id) ?? throwHttpError(404, 'Richiesta non trovata.');

/** Requests of customers to their pension funds. */
export const ticketsEndpoints: Endpoints = {
  'ws/QuarvoService/1.0/GetAlberoDocumentiIORP': {
    method: 'get',
    needs: 'key',
    required: ['CodiceContrattoPIP'],
    handler: ({ params, origin }) => {
      const Albero = findForms(params.CodiceContrattoPIP, origin);
      return Albero ? { Success: true, Albero } : failure('Contratto sconosciuto.');
    },
  },

  'ws/QuarvoService/1.0/GetListaTicketIORP': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza'],
    handler: ({ person, params }) => {
      const { record } = findNumberedPolicy(person, params.NumeroPolizza);
      const own = person.tickets.filter(({ policy }) => policy === record.NumeroPolizza);
      return { Success: true, Tickets: { IORPTicket: own.map((ticket) => ticket.record) } };
    },
  },

  'ws/QuarvoService/1.0/GetDettaglioTicketIORP': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'IdTicket'],
    handler: ({ person, params, origin }) => {
      const { detail } = findTicket(person, params.IdTicket);
      const Allegati = detail.Allegati.map((file) => ({ ...file, Url: file.Url && origin + file.Url }));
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
    handler: ({ person, params }) => {
      const { CodiceFamigliaDocumento, CodiceTipologiaDocumento, CodiceTipologiaTicket, TitoloTicket } =
        params;
      const { record } = findNumberedPolicy(person, params.NumeroPolizza);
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
    handler: ({ person, params }, world) => {
      const { IdTicket, Nota, SessionID, Stato } = params;
      const { record, detail } = findTicket(person, IdTicket);
      if (detail.Stato === 'Chiuso') return failure('La richiesta è chiusa.');
      if (detail.Stato !== Stato) return failure('Lo stato della richiesta è cambiato.');

      const names = takeFiles({ person, params: { SessionId: SessionID } }, world);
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
    handler: ({ person, params }) => {
      const file = person.tickets
        .flatMap(({ detail }) => detail.Allegati)
        .find(({ IdAllegato }) => IdAllegato === params.IdAllegato);
      if (!file) return throwHttpError(404, 'Allegato non trovato.');
      return {
        Success: true,
        FileName: file.NomeFile,
        MimeType: 'image/svg+xml',
        FileContent: Buffer.from(drawDocument(file.NomeFile, 'allegata')).toString('base64'),
      };
    },
  },
};
