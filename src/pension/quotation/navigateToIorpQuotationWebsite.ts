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

/** Where the customer goes on, or nothing where something is missing for it. */
function* getAddress(): SagaGenerator<string | undefined> {
  const user = yield* select(getUserInformation);
  const insurance = yield* select(getInsuranceDetailData);
  const page = pages[insurance?.iorpProduct ?? ''];
  const pension = insurance?.iorpExtension?.supplementaryPension;
  if (!user || !insurance?.productCode || !page || !pension) return undefined;

  const text = yield* encrypt(getQuotationRecord(user, insurance, pension));
  return text && `${getInitialConfiguration().web_site}${page}?quotationInfo=${text}`;
}

/** Opens the page for pension quotations outside the app, unless the customer has left the policy meanwhile. */
export function* navigateToIorpQuotationWebsite(): SagaGenerator<void> {
  const screen = getTopRoute();
  const address = yield* getAddress();
  if (getTopRoute() !== screen) return;
  if (address) void openUrl(address);
  else navigateTo(Screens.error);
}
