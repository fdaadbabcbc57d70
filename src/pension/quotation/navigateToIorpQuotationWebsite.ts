import { select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { getInitialConfiguration } from '@/core/configuration/native';
import { encrypt } from '@/core/encryption/encrypt';
import { openUrl } from '@/core/links/openUrl';
import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { IORPProducts } from '@/policies/model/pension/iorpProducts';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { getQuotationRecord } from './quotationRecord';

const pages: Record<string, string | undefined> = {
  [IORPProducts.palinor]: 'preventivatore-palinor',
  [IORPProducts.orbisel]: 'preventivatore-orbisel',
  [IORPProducts.orbiselTax]: 'preventivatore-orbisel-taxplan',
};

/** Undefined if the page or data for it is missing. */
function* getQuotationUrl(): SagaGenerator<string | undefined> {
  const user = yield* select(getUserInformation);
  const insurance = yield* select(getInsuranceDetailData);
  const page = pages[insurance?.iorpProduct ?? ''];
  const pension = insurance?.iorpExtension?.supplementaryPension;
  if (!user || !insurance?.productCode || !page || !pension) return undefined;

  const text = yield* encrypt(getQuotationRecord(user, insurance, pension));
  return text && `${getInitialConfiguration().web_site}${page}?quotationInfo=${text}`;
}

/** Opens the website for pension quotations, unless the customer has left the screen meanwhile. */
export function* navigateToIorpQuotationWebsite(): SagaGenerator<void> {
  const screen = getTopRoute();
  const url = yield* getQuotationUrl();
  if (getTopRoute() !== screen) return;
  if (url) void openUrl(url);
  else navigateTo(Screens.error);
}
