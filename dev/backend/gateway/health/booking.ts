import { bookableExams, type Booking } from '../../samples/health/bookings';
import { displayDateIn } from '../../samples/days';
import { nameFacility } from '../../samples/services/healthFacilities';
import type { Call, Endpoints } from '../endpoint';
import { takeFiles } from '../requests/uploads';
import { findNumberedPolicy } from '../policies/findPolicy';

const accepted = { Result: { Esito: 'Ok' } };
const reject = (DescrizioneErrore: string) => ({ Result: { Esito: 'Ko', DescrizioneErrore } });

const ofPolicy =
  (number: string) =>
  ({ policy }: Booking) =>
    policy === number;

const toBooking = (params: Call['params'], count: number): Booking => ({
  policy: params.Polizza,
  documents: [],
  record: {
    Id_richiesta: `${params.Polizza}-${count + 1}`,
    Stato_lavorazione: 'IN LAVORAZIONE',
    Flag_prenotazione: params.FlagPrenotazione === 'Y' ? 'S' : 'N',
    Data_presentazione: params.DataPrestazione,
    Data_richiesta: displayDateIn(0),
    Prestazione: params.Prestazione,
    Struttura: nameFacility(params.CodiceStruttura) ?? params.IndirizzoCliente ?? '-',
    Assicurato: `${params.Nome} ${params.Cognome}`,
    Slot_prenotazione: params.ListaDisponibilita.map(({ Disponibilita }: { Disponibilita: string }) => ({
      Slot_disponibilita: Disponibilita,
    })),
  },
});

/** Hospital stays, visits and exams that the company arranges and pays. */
export const bookingEndpoints: Endpoints = {
  'ws/RichiestaDirettaApp/1.0/ListaPrestazioni': {
    method: 'post',
    needs: 'key',
    handler: () => ({ Lista_prestazioni: bookableExams.map((Nome_prestazione) => ({ Nome_prestazione })) }),
  },

  'ws/RichiestaDirettaApp/1.0/ValidazioneDiretta': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'SessionId', 'Polizza', 'FlgContraente', 'Prestazione', 'Cellulare'],
    handler: (call, world) => {
      const { person, params } = call;
      const { detail } = findNumberedPolicy(person, params.Polizza);
      const right = params.TipoPrestazione === 'Ricovero' ? 'ricovero' : 'extraricovero';
      if (!detail.InfoAddizionali?.some(({ Chiave, Valore }) => Chiave === right && Valore === 'true'))
        return reject('La polizza non prevede la prestazione richiesta.');

      const held = person.bookings.filter(ofPolicy(params.Polizza));
      const booking = toBooking(params, held.length);
      const isWaiting = ({ record: { Stato_lavorazione, Prestazione } }: Booking) =>
        Stato_lavorazione === 'IN LAVORAZIONE' && Prestazione === booking.record.Prestazione;
      if (held.some(isWaiting)) return reject('Hai già una richiesta in lavorazione per questa prestazione.');

      takeFiles(call, world);
      person.bookings.unshift(booking);
      return accepted;
    },
  },

  'ws/RichiestaDirettaApp/1.0/ListaDirette': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'FlgContraente', 'Polizza', 'CodiceFiscale', 'DataA'],
    handler: ({ person, params }) => ({
      ...accepted,
      Lista_richiesta: person.bookings.filter(ofPolicy(params.Polizza)).map(({ record }) => record),
    }),
  },

  'ws/RichiestaDirettaApp/1.0/ListaDettaglioDirette': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdRichiesta'],
    handler: ({ person, params }) => {
      const booking = person.bookings.find(({ record }) => record.Id_richiesta === params.IdRichiesta);
      return booking ? { ...accepted, Lista_digitali: booking.documents } : reject('Richiesta non trovata.');
    },
  },
};
