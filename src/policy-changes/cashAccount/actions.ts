import { ApiPaths } from '@/core/backend/apiPaths';
import { getTimestamp } from '@/core/formatters/dates';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { POST_REQUEST_MNG_PLAN_LOADING, POST_REQUEST_REDEMPTION_LOADING } from './actionTypes';

/** Withdraws money from a cash account to the customer's bank account. */
export const postRequestRedemptionLoading = (policy: InsuranceDetailModel, Importo: string) => {
  const { codiceTipoPagamento, iban, intestatario } = policy.additionalInfo ?? {};
  return {
    type: POST_REQUEST_REDEMPTION_LOADING,
    payload: { policy, amount: Importo },
    apiParams: {
      apiPath: ApiPaths.postManageInsurancePlan,
      method: 'post',
      params: {
        CodiceTipoPagamento: codiceTipoPagamento,
        Iban: iban,
        IdPolizza: policy.number,
        Importo,
        IntestazioneConto: intestatario,
      },
    },
  } as const;
};

/** Changes the amount and frequency of the payments into a cash account. */
export const postRequestMngPlanLoading = (
  policy: InsuranceDetailModel,
  Frazionamento: string,
  Importo: string,
) =>
  ({
    type: POST_REQUEST_MNG_PLAN_LOADING,
    payload: { policy, amount: Importo },
    apiParams: {
      apiPath: ApiPaths.postManageInsurancePlan,
      method: 'post',
      params: {
        CodiceStato: policy.additionalInfo?.codiceStato ?? '',
        DataOperazione: Number(getTimestamp(false)),
        Frazionamento,
        IdPolizza: policy.number,
        Importo,
      },
    },
  }) as const;
