import type { MockResponses } from '@/core/backend/testing';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { cacheReducer } from '@/policies/model/cache/reducer';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import { insurancesReducer } from '@/policies/model/reducer';
import { renderForms } from '@/requests/testing';
import { servicesReducer } from '@/services/catalogue/reducer';
import { accidentReducer } from '../reducer';
import { OpenAccidentSummary } from '../summary/OpenAccidentSummary';
import { actionWatcher } from '../watcher';
import { OpenAccidentDetail } from './OpenAccidentDetail';
import { OpenAccidentOtherDataInput } from './OpenAccidentOtherDataInput';

export { press } from '@/requests/testing';

const car = (...plates: string[]) => ({
  EtichettaWeb: "Per l'auto",
  BeniAssicurati: { ListaBeni: plates.map((plate) => ({ MarcaModelloOTarga: plate, RamiGaranzie: [] })) },
});

const policies: Record<string, object> = {
  car: car('GA123BC'),
  cars: car('GA123BC', 'FB456CD'),
  home: { EtichettaWeb: 'Per la casa' },
};

/** Route params for a claim on this policy. In these fixtures, the policy's number is its key, too. */
export const claimParams = (insuranceId: string, type = InsuranceTypes.auto) => ({
  type,
  insuranceId,
  insuranceNumber: insuranceId,
});

/** Renders the screens of a claim with a mocked backend that accepts it. */
export const renderClaimScreens = (responses: MockResponses = {}, agencyCode = '120') => {
  const { dispatch, getState, requestsTo } = renderForms({
    customer: {
      DescTipoCliente: 'Società',
      RagioneSociale: 'Vitali S.r.l.',
      CodiceAgenzia: agencyCode,
      Email: 'vitali@example.it',
    },
    screens: {
      OpenAccidentInsurances: null,
      OpenAccidentDetail,
      OpenAccidentOtherDataInput,
      OpenAccidentSummary,
      OpenAccidentSearchCartool: null,
    },
    responses: {
      GetDettaglioEstesoPolizza: ({ ChiavePolizza: key }) => ({
        data: { ...minimalDetailRecord, NumeroPolizza: key, ...policies[String(key)] },
      }),
      GaranziePolizzaRE: { data: { Esito: { CodiceEsito: 'OK' }, GaranzieCoperte: [] } },
      InvioModuloRichiesta: { data: { Success: true } },
      ...responses,
    },
    slices: {
      services: servicesReducer,
      insurances: insurancesReducer,
      cache: cacheReducer,
      openAccident: accidentReducer,
    },
    watchers: [actionWatcher],
  });
  return {
    dispatch,
    getForm: () => Object.keys(getState().request.uploads)[0],
    getDraft: () => getState().openAccident,
    requestsTo,
  };
};
