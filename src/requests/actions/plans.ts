import { ApiPaths } from '@/core/backend/apiPaths';
import { getTimestamp } from '@/core/formatters/dates';
import { POST_REQUEST_MNG_PLAN_LOADING, POST_REQUEST_REDEMPTION_LOADING } from '../actionTypes';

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
        DataOperazione: Number(getTimestamp(false)),
        Frazionamento,
        IdPolizza,
        Importo,
      },
    },
  }) as const;
