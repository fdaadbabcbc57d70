import { advanceTimers } from '@/core/workers/testing';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { getUserByUserCodeLoadingAction } from '../actions/customer';
import { runAccess } from '../testing';

export const customerRecord = {
  CodiceCliente: '77',
  CodiceUtenteLogin: 'anna@example.it',
  CodiceAgenzia: '120',
  CodiceFiscale: 'BNCNNA84D52F205K',
  DescTipoCliente: 'Persona fisica',
  Nome: 'Anna',
};

const agency = {
  CodiceAgenzia: '120',
  Agenti: [' Roberto Riva '],
  DatiGeolocalizzazione: {},
  DatiIndirizzo: { Via: 'Via Verdi', Comune: 'Milano', Cap: '20100', Provincia: 'MI' },
};

/** Responses for a customer with loyalty points and vouchers. */
export const customerResponses = {
  GetCodiceClienteByCodiceUtenteLogin: { data: ['77'] },
  GetClienteByCodiceCliente: { data: customerRecord },
  GetClienteAnagraficaConChiaviAnagrafica: {
    data: {
      CCU: 'ccu',
      DatiKmnv: [
        { IdAgenzia: '9', Kmnv: 'other' },
        { IdAgenzia: '120', Kmnv: 'key' },
      ],
    },
  },
  iniziative: {
    data: { payload: [{ valoreIniziativa: 'true', chiaveIniziativa: 'R', chiave1Iniziativa: 'A|B' }] },
  },
  campagne: { data: { payload: [{ codiceCampagna: 'B' }] } },
  GetRewardRistorni: {
    data: {
      Success: true,
      Ristorni: [
        { OfferTitle: 'RI25', Amount: 20, RemainingAmount: 12.5 },
        { OfferTitle: 'SPECIAL', Amount: 8, RemainingAmount: 7.99 },
      ],
    },
  },
  GetAgenziaByCodiceCRM: { data: agency },
  GetReteVenditaPerCodice: { data: { Success: true, Agenzia: { OrariApertura: '9-18' } } },
  GetCondizioniProfessionali: { data: [] },
  EncryptAES: { data: { Result: 'encrypted' } },
  'auth/session': { data: '' },
  UpdateUltimoAccesso: { data: '' },
  RegisterDevice: { data: { OperationResult: true } },
};

const campaignLists = { loyalty: ['B'], ristorni: ['R'], ristorni_speciale: ['SPECIAL'] };

/** Loads the customer after a login. `lists` defines which campaigns grant loyalty and refunds. */
export const startCustomerLoad = (
  responses: Parameters<typeof runAccess>[0] = {},
  lists: object = campaignLists,
) => {
  jest.spyOn(remoteConfiguration, 'fetch').mockResolvedValue();
  localStorage.setItem('remoteConfiguration', JSON.stringify({ campagne: JSON.stringify(lists) }));
  const app = runAccess(
    { ...customerResponses, ...responses },
    { token: 'Bearer id', accessToken: 'access', tokenType: 'Bearer', email: 'anna@example.it' },
  );
  app.dispatch(getUserByUserCodeLoadingAction());
  return app;
};

/** Like `startCustomerLoad`, but resolves when everything has loaded. */
export const loadCustomer = async (...customer: Parameters<typeof startCustomerLoad>) => {
  const app = startCustomerLoad(...customer);
  await advanceTimers();
  return app;
};

export const expectInOrder = (types: string[], ...expected: string[]) =>
  expect(types.filter((type) => expected.includes(type))).toEqual(expected);
