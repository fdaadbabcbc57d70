import { UserModel } from '@/access/models/user';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { type BookingFlowType, initBookingFlow } from '../models/bookingFlow';
import { type BookingForm, noDatePreferences } from '../models/bookingForm';
import { buildBookingParams } from './buildBookingParams';

const anna = new UserModel({
  Nome: 'Anna',
  Cognome: 'Rossi',
  CodiceFiscale: 'RSSNNA',
  Email: 'anna@example.it',
});
const policy = { number: 'P1', isInsured: false, productLumoCode: 'L1' } as InsuranceDetailModel;

const stay: BookingForm = {
  selectedInsured: 'Elisa Rossi',
  phoneNumber: '3355550120',
  isExtraRecovery: false,
  isAlreadyBooked: true,
  examTypeInfo: { name: 'Menisco', doctorFullName: 'Luca Verdi', notes: 'Ginocchio destro' },
  onsetOfPathology: 'OVER_A_YEAR',
  healthFacilitySearchType: 'MANUAL',
  healthFacilityInfo: { code: 'C1', name: 'San Marco', address: 'Via Po 1' },
  dueDate: '10/02/2027',
  datePreferences: noDatePreferences,
};

const visit: BookingForm = {
  phoneNumber: '3355550120',
  isExtraRecovery: true,
  isAlreadyBooked: false,
  examTypeInfo: { name: 'TAC' },
  healthFacilitySearchType: 'AUTOMATIC',
  healthFacilityInfo: { address: 'Via Roma 2' },
  datePreferences: {
    '1': { fullDate: '01/02/2027', fullTime: 'Mattino (08:00 - 10:00)' },
    '2': {},
    '3': { fullDate: '03/02/2027', fullTime: 'Pomeriggio (16:00 - 18:00)' },
  },
};

const customer = {
  SessionId: 'S',
  Polizza: 'P1',
  Prodotto: 'L1',
  Cellulare: '3355550120',
  CodiceFiscale: 'RSSNNA',
  Mail: 'anna@example.it',
  Cognome: 'Rossi',
  Nome: 'Anna',
};

const visitSent = {
  ...customer,
  FlgContraente: 'N',
  EpocaInsorgenza: 'ENTRO UNA SETTIMANA',
  FlagPrenotazione: 'N',
  FlgPre: 'Y',
  ListaDisponibilita: [
    { Disponibilita: '01/02/2027 Mattino (08:00 - 10:00)' },
    { Disponibilita: '03/02/2027 Pomeriggio (16:00 - 18:00)' },
  ],
  Prestazione: 'TAC',
  NotePrestazione: 'TAC',
  TipoPrestazione: 'Extraricovero',
  IndirizzoCliente: 'Via Roma 2',
};

test.each<[string, BookingFlowType, boolean, BookingForm, object]>([
  [
    "a stay in a facility from the map, on another person's policy",
    'recovery',
    true,
    stay,
    {
      ...customer,
      FlgContraente: 'Y',
      CodiceStruttura: 'C1',
      DataPrestazione: '10/02/2027',
      EpocaInsorgenza: 'OLTRE UN ANNO',
      FlagPrenotazione: 'Y',
      FlgPre: 'N',
      ListaDisponibilita: [],
      Medico: 'Luca Verdi',
      Prestazione: 'Menisco',
      NotePrestazione: 'Menisco',
      NoteLibere: 'Ginocchio destro',
      TipoPrestazione: 'Ricovero',
    },
  ],
  ['a visit before a stay, near an address', 'extraRecovery', false, visit, visitSent],
  [
    'a visit of a policy that never asks about a stay',
    'extraRecoveryDayByDay',
    false,
    { ...visit, isExtraRecovery: undefined },
    { ...visitSent, FlgPre: 'N' },
  ],
])('%s is sent in the format of the backend', (_, type, isInsured, form, expected) => {
  const flow = initBookingFlow(type, { ...policy, isInsured });
  expect(JSON.parse(JSON.stringify(buildBookingParams(anna, flow, form, 'S')))).toEqual(expected);
});

test('a company books under its own name', () => {
  const company = new UserModel({ DescTipoCliente: 'Società', RagioneSociale: 'Vitali S.r.l.' });
  const flow = initBookingFlow('recovery', policy);
  expect(buildBookingParams(company, flow, stay, 'S').Cognome).toBe('Vitali S.r.l.');
});

const family = ['Anna Rossi', 'Elisa Rossi'];

test.each<[BookingFlowType, string[], string | undefined, string]>([
  ['recovery', family, 'Ginocchio destro', 'Assicurato: Elisa Rossi. Ginocchio destro'],
  ['extraRecovery', family, undefined, 'Assicurato: Elisa Rossi'],
  ['extraRecoveryDayByDay', family, undefined, 'Assicurato: Elisa Rossi'],
  ['recovery', ['Elisa Rossi'], 'Ginocchio destro', 'Ginocchio destro'],
])(
  'the notes of a booking (%s) name the insured person if there are several: %j',
  (type, insureds, notes, sent) => {
    const form = { ...stay, examTypeInfo: { name: 'Menisco', notes } };
    const flow = initBookingFlow(type, { ...policy, insureds });
    expect(buildBookingParams(anna, flow, form, 'S').NoteLibere).toBe(sent);
  },
);
