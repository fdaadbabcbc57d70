import { getInfoForQuotation } from '@/access/selectors';
import { handOffLoading } from '@/core/encryption/actions';
import type { ProductArea } from '@/core/kinds/productAreas';
import type { RootState } from '@/core/state';
import { RENEW, RENEWTV } from '@/policies/model/renewal/handOff';
import { getAdditionalInfo } from '@/policies/model/selectors/slice';

type Process = typeof RENEW | typeof RENEWTV | ProductArea;

const textOf = (process: Process, state: RootState) =>
  process === RENEW || process === RENEWTV
    ? getAdditionalInfo(state)?.requests?.webView?.(process === RENEWTV)
    : getInfoForQuotation(state, process);

/** Opens a renewal page, or that of an estimator, with what it is to know of the customer. */
export const postEncryptRenewLoading = (process: Process, state: RootState, open: (text: string) => void) =>
  handOffLoading(textOf(process, state), open, process);
