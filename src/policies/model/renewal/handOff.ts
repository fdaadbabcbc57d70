import { getInfoForQuotation } from '@/access/selectors';
import { encryptAndOpenLoading } from '@/core/encryption/actions';
import type { ProductArea } from '@/core/kinds/productAreas';
import type { RootState } from '@/core/state';
import { getAdditionalInfo } from '../selectors/slice';

/** Web pages for a renewal: of the policy as it is, or with its sale proposal. */
export const RENEW = 'RENEW';
export const RENEWTV = 'RENEWTV';

type Process = typeof RENEW | typeof RENEWTV | ProductArea;

const textOf = (process: Process, state: RootState) =>
  process === RENEW || process === RENEWTV
    ? getAdditionalInfo(state)?.requests?.webView?.(process === RENEWTV)
    : getInfoForQuotation(state, process);

/** Opens the web page of a renewal or an estimator, with the customer's data encrypted. */
export const postEncryptRenewLoading = (process: Process, state: RootState, open: (text: string) => void) =>
  encryptAndOpenLoading(textOf(process, state), open, process);
