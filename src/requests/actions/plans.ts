import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import { POST_REQUEST_MNG_PLAN_LOADING, POST_REQUEST_REDEMPTION_LOADING } from '../actionTypes';

/** From the first of January of the year 1 to that of 1970, in ten-thousandths of a millisecond. */
const TICKS_BEFORE_1970 = 621_355_968_000_000_000;

export const postRequestRedemptionLoading = (
  CodiceTipoPagamento: string,
  Iban: string,
  IdPolizza: string,
  Importo: string,
  IntestazioneConto: string,
) =>
  ({
    type: POST_REQUEST_REDEMPTION_LOADING,
    apiParams: {
      apiPath: ApiPaths.postManageInsurancePlan,
      method: 'post',
      params: { CodiceTipoPagamento, Iban, IdPolizza, Importo, IntestazioneConto },
    },
  }) as const;

export const postRequestMngPlanLoading = (
  CodiceStato: string,
  Frazionamento: string,
  IdPolizza: string,
  Importo: string,
) =>
  ({
    type: POST_REQUEST_MNG_PLAN_LOADING,
    apiParams: {
      apiPath: ApiPaths.postManageInsurancePlan,
      method: 'post',
      params: {
        CodiceStato,
        DataOperazione: clock.now() * 10_000 + TICKS_BEFORE_1970,
        Frazionamento,
        IdPolizza,
        Importo,
      },
    },
  }) as const;
