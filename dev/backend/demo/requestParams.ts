import { ApiPaths } from '@/core/backend/apiPaths';
import { AdCodes } from '@/home/loyalty/models/ad';
import { NEW_PLACE } from '@/services/weather/actions';
import { encrypt } from '../cipher';
import { contractKeyOf } from '../gateway/access/customer';
import type { Person } from '../people';
import { extendedNumberOf } from '../samples/policies/buttons';
import { isoDateIn } from '../samples/days';
import { platesOf } from '../samples/policies/plates';

/** The demo has a single response for all policies here: record that of a policy with funds. */
const findSavings = ({ policies }: Person) => policies.find(({ detail }) => detail.Fondi)!;

const findButton = ({ policies }: Person, type: string) =>
  policies.find(({ button }) => button?.Tipo === type)!;

/** A ticket in which the pension fund has written to the customer. */
const findConversation = ({ tickets }: Person) => tickets.find(({ detail }) => detail.Note.length > 0)!;

/** A Monday, when agencies have free slots all day. */
const WORKING_DAY = '2026-01-12';
const appointment = { DataAppuntamento: WORKING_DAY, OraAppuntamento: '09:00' };

const aroundMilan = () => [{ Latitude: 45.464, Longitude: 9.19, DeltaLatitude: 0.6, DeltaLongitude: 0.6 }];

/** Parameters of the health network's services, by service ID. */
const healthQuestions: Record<string, object> = {
  getStrutture: { Latitudine: 45.464, Longitudine: 9.19 },
  getStruttureEstere: { Nazione: 'Francia' },
  getListaNazioni: {},
  getListaBranche: {},
  getListaMedici: {},
  getDettaglioMediciSottobranche: { CodStruttura: 'MI1' },
};

const planChange = ({ policies }: Person) => {
  const { record } = policies.find(({ product }) => product === 'cashAccount')!;
  return [{ IdPolizza: record.NumeroPolizza, Importo: '100', CodiceStato: 'A', Frazionamento: 'Annuale' }];
};

const carClaim = ({ policies }: Person) => {
  const { record } = policies.find((policy) => platesOf(policy).length > 0)!;
  const insured = {
    riferimentoPolizzaNSAssicurato: record.NumeroPolizza,
    targaNSAssicurato: record.Targa,
  };
  return [{ DataEvento: isoDateIn(0), SezioneDatiPolizza: insured }];
};

/** Parameters for paths that have several responses, or that need a parameter in another format. */
export const demoRequestParams: Record<string, (person: Person) => object[]> = {
  [ApiPaths.getInsurancesList]: () => ['V', 'A', 'P'].map((StatoPolizze) => ({ StatoPolizze })),
  [ApiPaths.getInsuranceDetail]: ({ policies }) => policies.map(({ record }) => record),
  [ApiPaths.getAccidentsByInsurance]: ({ policies }) => policies.map(({ record }) => record),
  [ApiPaths.getAccidentDetailByAccidentKey]: ({ claims }) => claims.map(({ record }) => record),
  [ApiPaths.getDocumentsByInsurance]: ({ policies }) =>
    policies.map(({ record, detail }) => ({
      ChiavePolizza: encodeURIComponent(record.ChiavePolizza),
      PolizzaSingola: true,
      TipoContratto: detail.PrevidenzaComplementare && detail.CodiceTariffa,
    })),
  [ApiPaths.getQuotations]: ({ policies }) =>
    policies.map(({ detail }) => ({ CodiceProdotto: detail.CodiceTariffa })),
  [ApiPaths.getLusentaChart]: (person) => [
    {
      Key: 'andamento_indice_fondo',
      Value: `polizza=${findSavings(person).detail.NumeroPolizzaAIA},data_dal=01/01/1900,data_al=31/12/2026,freq=S`,
    },
  ],
  [ApiPaths.getInsuranceDetailFunds]: (person) => [
    { ChiavePolizza: encodeURIComponent(findSavings(person).record.ChiavePolizza) },
  ],
  [ApiPaths.sendMngQuotation]: (person) => [
    {
      Evento: {},
      Polizza: { NumeroPolizza: extendedNumberOf(findButton(person, 'BTT_CHIEDI_RINNOVO').record) },
      Preventivo: { Knmnv: contractKeyOf(person) },
      ChiavePolizza: '-',
    },
  ],
  [ApiPaths.sendQuotation]: (person) => [
    {
      Preventivo: { NumeroPolizza: extendedNumberOf(findButton(person, 'BTT_CHIEDI_RINNOVO').record) },
    },
  ],
  [ApiPaths.postManageInsurancePlan]: planChange,
  [ApiPaths.setReadNotification]: ({ notifications }) => [notifications[0]],
  [ApiPaths.setAdStatusByCode]: () => [{ CodiceAnnuncio: AdCodes.gift }],
  [ApiPaths.postCustomEmail]: ({ client, policies }) => [
    {
      ParametriMail: {
        Mail: client.Email,
        CodiceUtente: client.CodiceCliente,
        NumeroPolizza: policies[0].record.NumeroPolizza,
      },
    },
  ],
  [ApiPaths.postRegistration]: ({ email, password }) => [{ Email: encrypt(email), Pwd: encrypt(password) }],
  [ApiPaths.resetPassword]: ({ email }) => [{ Email: encrypt(email) }],
  [ApiPaths.postResetUsername]: ({ client }) => [
    { CodiceFiscale: encrypt(client.CodiceFiscale ?? ''), NuovaEmail: encrypt('demo@example.it') },
  ],
  [ApiPaths.uploadFile]: () => [{ FileName: 'foto.jpg', MimeType: 'image/jpeg', FileBody: '' }],
  [ApiPaths.getAgencyHours]: () => [{ Data: WORKING_DAY }],
  [ApiPaths.postAgencyRequest]: () => [appointment],
  [ApiPaths.postAgencyRequestByPhone]: () => [appointment],
  [ApiPaths.postUserRequest]: ({ client }) => [{ numeroTelefono: client.NumeroCellulare }],
  [ApiPaths.getCartoolsByCoords]: aroundMilan,
  [ApiPaths.getCLDByCoords]: aroundMilan,
  [ApiPaths.getAgenciesByCoords]: aroundMilan,
  [ApiPaths.getDispatcherBaApp]: () =>
    Object.entries(healthQuestions).map(([ServiceId, question]) => ({
      ServiceId,
      FunctionId: ServiceId,
      ...question,
    })),
  [ApiPaths.verifyPlateCoverage]: ({ policies }) => [{ Targa: policies.flatMap(platesOf)[0] }],
  [ApiPaths.postWeatherLocation]: () => [
    { IdZona: NEW_PLACE, NomeZona: 'Milano', Latitude: 45.46, Longitude: 9.19 },
  ],
  [ApiPaths.postOpenAccidentKasko]: carClaim,
  [ApiPaths.postOpenAccidentNoKasko]: carClaim,
  [ApiPaths.postOpenAccidentHome]: ({ policies }) => [
    { dataEvento: isoDateIn(0), datiPolizza: { numeroPolizza: policies[0].record.NumeroPolizza } },
  ],
  [ApiPaths.getIorpDocuments]: () => ['04R', '259'].map((CodiceContrattoPIP) => ({ CodiceContrattoPIP })),
  [ApiPaths.getIorpTickets]: ({ tickets }) => [{ NumeroPolizza: tickets[0].policy }],
  [ApiPaths.getIorpTicketDetail]: (person) => [{ IdTicket: findConversation(person).record.IdTicket }],
  [ApiPaths.getIorpAttached]: ({ tickets }) => [tickets[0].detail.Allegati[0]],
  [ApiPaths.postCreateIorpTicket]: () => [{ CodiceFamigliaDocumento: '-1' }],
  [ApiPaths.postUploadDocumentsAndNote]: ({ tickets }) => [
    { IdTicket: tickets[0].record.IdTicket, Stato: tickets[0].detail.Stato },
  ],
  [ApiPaths.postQuestionnaire]: () => [
    { DatiQuestionario: { DOMANDA_1_FINO_A_3000: '1', DOMANDA_2_ANNI: '1', DOMANDA_3_CONTENUTI: '1' } },
  ],
  [ApiPaths.postBookingForm]: ({ policies }) => [
    {
      Polizza: policies.find(({ product }) => product === 'health')!.record.NumeroPolizza,
      Prestazione: 'TAC',
      ListaDisponibilita: [],
    },
  ],
  [ApiPaths.getBookingHistory]: ({ bookings }) => [{ Polizza: bookings[0].policy }],
  [ApiPaths.getBookingHistoryDetail]: ({ bookings }) => [{ IdRichiesta: bookings[0].record.Id_richiesta }],
  [ApiPaths.postBookingHomeForm]: ({ policies }) => [
    { NPolizza: policies.find(({ product }) => product === 'home')!.record.NumeroPolizza },
  ],
  [ApiPaths.curalisCreateSession]: ({ policies }) => [
    { NumeroPolizza: policies.find(({ product }) => product === 'healthNetwork')!.record.NumeroPolizza },
  ],
  [ApiPaths.registerDeviceBandyer]: () => [{ TipoAssistenza: '1', DeviceId: 'demo' }],
  [ApiPaths.finalizeBandyer]: () => [
    { TipoAssistenza: '1', PushNotificationHandler: 'demo', DeviceType: 1, BandyerID: 'demo' },
  ],
  [ApiPaths.decryptAES]: () => [],
};
