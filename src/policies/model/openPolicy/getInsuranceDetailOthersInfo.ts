import { put } from 'typed-redux-saga';
import {
  getInsuranceDetailChartLoadingAction,
  getInsuranceDetailLusentaChartLoadingAction,
} from '../actions/charts';
import {
  getInsuranceDetailAccidentsLoadingAction,
  getInsuranceDetailAgencyLoadingAction,
  getInsuranceDetailDocumentsLoading,
  getInsuranceDetailFundsSuccess,
  getInsuranceDetailMovementsLoading,
} from '../actions/detailParts';
import { cacheInsurance } from '../cache/actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { isSingleInsurance } from '../detail/isSingleInsurance';
import { today } from '../rules/days';
import { isSavesInsurance } from '../vocabulary/productLines';
import { isCounterValue } from './isCounterValue';

function* loadSavings({ key, AIANumber, raw }: InsuranceDetailModel) {
  const { NumeroPolizza, CodiceTariffa } = raw;
  yield* put(getInsuranceDetailMovementsLoading(key, { NumeroPolizza }));
  if (AIANumber && isCounterValue(raw)) {
    const period = `data_dal=01/01/1900,data_al=31/12/${today().year()}`;
    const value = `polizza=${AIANumber},${period},freq=S`;
    yield* put(getInsuranceDetailLusentaChartLoadingAction(key, value));
  }
  if (CodiceTariffa) yield* put(getInsuranceDetailChartLoadingAction(CodiceTariffa));
}

const getDocumentParams = ({ key, raw, iorpProduct }: InsuranceDetailModel) => ({
  // This service expects the key to be URL-encoded twice.
  ChiavePolizza: encodeURIComponent(key),
  CodiceProdotto: raw.CodiceProdotto,
  CodiceLumo: raw.CodiceLumo,
  DataPolizza: raw.DataDecorrenzaPolizza,
  PolizzaSingola: isSingleInsurance(raw.InfoAddizionali),
  NumeroDiPolizzaAIA: raw.NumeroPolizzaAIA,
  TipoContratto: iorpProduct,
});

/** Starts loading the other data of a policy (agency, claims, documents, …) without waiting for it. */
export function* getInsuranceDetailOthersInfo(detail: InsuranceDetailModel) {
  const { key, labelWebType, raw, funds } = detail;
  yield* put(getInsuranceDetailAgencyLoadingAction(raw.CodiceAgenziaPolizza));
  if (isSavesInsurance(labelWebType)) yield* loadSavings(detail);
  else yield* put(getInsuranceDetailAccidentsLoadingAction(key));
  yield* put(getInsuranceDetailDocumentsLoading(key, getDocumentParams(detail)));
  if (funds) {
    yield* put(cacheInsurance({ insuranceKey: key, key: 'funds', data: funds }));
    yield* put(getInsuranceDetailFundsSuccess(funds));
  }
}
