import type { UnknownAction } from 'redux';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { mockEndpoints } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { getBookingHistoryInfoLoadingAction } from '@/health/booking/actions';
import { getNotificationsLoading } from '@/home/notifications/actions';
import {
  getIorpDocumentsLoadingAction,
  getIorpTicketDetailLoadingAction,
  getIorpTicketsLoadingAction,
} from '@/pension/actions';
import type { IorpTicketModel } from '@/pension/models/ticket';
import * as policies from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import { settleVouchersLoading } from '@/policies/model/renewal/actions';
import { acceptStep, loseStep, sendStep, startAttempt } from '@/policies/model/renewal/attempts/actions';
import { getWeatherLocationsLoading } from '@/services/weather/actions';
import { rootReducer } from './store/rootReducer';
import { rootWatcher } from './store/rootWatcher';
import type { RootState } from './store/state';

jest.useFakeTimers();

const voucher = { OfferTitle: 'A', Amount: 20, RemainingAmount: 5 };
const vouchers = [new RefundModel(voucher as RefundRecord)];
const customer = new UserModel({ CodiceCliente: '1' });
const policy = { key: 'A', number: '1' } as InsuranceDetailModel;
const ticket = { id: '7', code: '02' } as IorpTicketModel;

/** Runs a request for a customer whose policy is open. */
const load = async (
  responses: Record<string, unknown>,
  actions: UnknownAction | UnknownAction[],
  user = customer,
) => {
  const { screens } = mockNavigator();
  mockEndpoints(Object.fromEntries(Object.entries(responses).map(([path, data]) => [path, { data }])));
  const { dispatch, getState } = runWorkers(rootReducer, rootWatcher);
  dispatch(getUserByUserCodeSuccessAction(user));
  dispatch(policies.getInsuranceDetailSuccessAction(policy));
  [actions].flat().forEach(dispatch);
  await advanceTimers();
  return { state: getState(), errors: screens.filter(({ name }) => name === 'Error') };
};

type Find = (state: RootState) => unknown;

test.each<[string, Record<string, unknown>, UnknownAction, Find, object]>([
  [
    'policies and their buttons',
    {
      GetListaPolizze: [null, { ChiavePolizza: 'A', InfoAddizionali: null }, { ChiavePolizza: 'B' }],
      'GetBottoniByPolizze/v1.0': {
        GetBottoniByPolizzeResult: [
          { ChiavePolizza: 'A', Tipo: 'BTT_VAI_IN_AGENZIA', InfoAddizionali: null },
          {
            ChiavePolizza: 'B',
            Tipo: 'BTT_PAGA_RATA',
            InfoAddizionali: [null, { Chiave: 'dataScadenza', Valore: '01/06/2026' }],
          },
        ],
      },
    },
    policies.getInsurancesLoadingAction(),
    ({ insurances }) => insurances.list.map(({ id, expiredDate }) => [id, expiredDate]),
    [
      ['B', '01/06/2026'],
      ['A', ''],
    ],
  ],
  [
    'a policy',
    {
      GetDettaglioEstesoPolizza: {
        NumeroPolizza: '9',
        BeniAssicurati: {
          ListaBeni: [
            { RamiGaranzie: null },
            {
              RamiGaranzie: [
                { CodiceRamo: '0', Garanzie: null },
                { CodiceRamo: '1', DescRamo: 'FURTO', Garanzie: null },
              ],
            },
          ],
        },
        Pagamenti: { ListaPagamenti: null },
        Anagrafica: { ListaValori: [{ Testo: null }, { Testo: 'Frazionamento', Valore: 'Annuale' }] },
        Fondi: { Fondi: null },
      },
    },
    policies.getInsuranceDetailLoadingAction('B'),
    ({ insurances }) => insurances.insurance.detail.data,
    { number: '9', fraction: 'Annuale', guarantees: [{ values: [{ name: 'Furto' }] }] },
  ],
  [
    'documents of a policy',
    { 'GetDocumentiByPolizza/v1.0': { GetDocumentiByPolizzaResult: null } },
    policies.getInsuranceDetailDocumentsLoading('A', {}),
    ({ insurances }) => insurances.insurance.documents,
    { error: false, data: [] },
  ],
  [
    'an agency',
    { GetAgenziaByCodiceCRM: { CodiceAgenzia: '120', Iban: 'IT1' } },
    policies.getInsuranceDetailAgencyLoadingAction('120'),
    ({ insurances }) => insurances.insurance.agency.data,
    { iban: 'IT1', addressLabel: undefined },
  ],
  [
    'movements',
    {
      GetTransazioniPolizza: {
        DatiTransazionePolizza: {
          Pagamenti: {
            PolizzaAnnoPagamenti: [
              { Anno: '2025', PagamentiAnnuali: null },
              { Anno: '2026', PagamentiAnnuali: { Pagamento: [{ DataPagamento: '01/02/2026' }] } },
            ],
          },
        },
      },
    },
    policies.getInsuranceDetailMovementsLoading('A', {}),
    ({ insurances }) => insurances.insurance.movements.data?.movements,
    { 2025: [], 2026: [{ paymentDate: '01/02/2026', amount: 'n/d' }] },
  ],
  [
    'claims',
    { GetSinistriEstesiByCliente: [null, { ChiaveSinistro: '1', EsitoSinistro: 'CHIUSO' }] },
    policies.getAccidentsByUserLoadingAction(),
    ({ insurances }) => insurances.accidents,
    [{ accidentKey: '1' }],
  ],
  [
    'bookings',
    {
      ListaDirette: {
        Result: { Esito: 'Ok' },
        Lista_richiesta: [{ Id_richiesta: '1' }, { Id_richiesta: '2', Stato_lavorazione: 'In lavorazione' }],
      },
    },
    getBookingHistoryInfoLoadingAction(policy),
    ({ booking }) => booking.histories,
    [{ id: '1', requestedBookingProposedDates: [] }, { id: '2' }],
  ],
  [
    'no bookings',
    { ListaDirette: { Result: { Esito: 'Ok' } } },
    getBookingHistoryInfoLoadingAction(policy),
    ({ booking }) => booking.histories,
    [],
  ],
  [
    'no requests to a fund',
    { GetListaTicketIORP: { Success: true, Tickets: {} } },
    getIorpTicketsLoadingAction('1'),
    ({ iorp }) => iorp.tickets['1'],
    { error: false, data: [] },
  ],
  [
    'a request to a fund',
    { GetDettaglioTicketIORP: { Success: true, Stato: 'Chiuso' } },
    getIorpTicketDetailLoadingAction('screen', ticket, { insuranceNumber: '1' }),
    ({ iorp }) => iorp.ticketDetail.data,
    { state: 'Chiuso', note: [], uploadedDocuments: [] },
  ],
  [
    'notifications',
    { GetNotifiche: [null, { IdNotifica: 1, Titolo: null }] },
    getNotificationsLoading(),
    ({ notifications }) => notifications.items,
    [{ id: 1, title: '' }],
  ],
  [
    'vouchers',
    { GetRewardRistorni: { Success: true, Ristorni: [null, voucher] } },
    getRefundsUserLoadingAction(customer),
    ({ auth }) => auth.user?.totalRefund,
    { total: '5,00' },
  ],
  [
    'no vouchers',
    { GetRewardRistorni: { Success: true, Ristorni: null } },
    getRefundsUserLoadingAction(customer),
    ({ auth }) => [auth.loadRefunds, auth.loads.vouchers],
    [false, undefined],
  ],
  [
    'no places with weather alerts',
    { GetZone: { Success: true, ZoneList: null } },
    getWeatherLocationsLoading(),
    ({ weather }) => weather,
    { error: false, locations: [] },
  ],
])(
  'missing fields in a response do not affect the others: %s',
  async (_, responses, action, find, expected) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { state, errors } = await load(responses, action);
    expect(find(state)).toMatchObject(expected);
    expect(errors).toEqual([]);
  },
);

const withVoucher = customer.addRefunds(vouchers, []);

test.each<[string, string, UnknownAction, Find, object]>([
  [
    'vouchers',
    'GetRewardRistorni',
    getRefundsUserLoadingAction(customer),
    ({ auth }) => auth.user?.totalRefund,
    { total: '5,00' },
  ],
  [
    "a fund's forms",
    'GetAlberoDocumentiIORP',
    getIorpDocumentsLoadingAction('06'),
    ({ iorp }) => iorp.documents['06'],
    { error: true },
  ],
])('%s fail to load if the response has no list', async (_, path, action, find, expected) => {
  const { state } = await load({ [path]: { Success: true } }, action, withVoucher);
  expect(find(state)).toMatchObject(expected);
});

test.each([
  ['a lost payment with a part of them is unknown', '3,00', false, { accepted: [] }, true],
  ['a lost payment with all of them is accepted', '5,00', false, { accepted: ['event'] }, false],
  ['an accepted payment has spent them', '5,00', true, { accepted: ['event'] }, false],
])('without a list of vouchers, %s', async (_, refund, isAccepted, attempt, areVouchersOutdated) => {
  const button = { id: 'A', info: { type: 'BTT_RINNOVO', additionalInfo: {} } };
  const start = startAttempt('renewal', button, refund);
  const { id } = start.payload;
  const { state } = await load(
    { GetRewardRistorni: { Success: true } },
    [
      start,
      sendStep(id, 'event', vouchers),
      isAccepted ? acceptStep(id, 'event') : loseStep(id),
      settleVouchersLoading(),
    ],
    withVoucher.with({ ccu: 'C', knmnv: [] }),
  );
  expect(state.insurances.attempts).toMatchObject({ byId: { [id]: attempt }, areVouchersOutdated });
});
