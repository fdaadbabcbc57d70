import { getInfoForQuotation } from '@/access/selectors';
import { postEncryptLoading } from '@/core/encryption/actions';
import type { ProductArea } from '@/core/kinds/productAreas';
import type { RootState } from '@/core/state';
import { RENEW, RENEWTV } from '@/policies/model/renewal/handOff';
import { getAdditionalInfo } from '@/policies/model/selectors/slice';

type Process = typeof RENEW | typeof RENEWTV | ProductArea;

const textOf = (process: Process, state: RootState) =>
  process === RENEW || process === RENEWTV
    ? getAdditionalInfo(state)?.requests?.webView?.(process === RENEWTV)
    : getInfoForQuotation(state, process);

/** Encrypts what a renewal page, or that of an estimator, is to know of the customer. */
export const postEncryptRenewLoading = (
  process: Process,
  state: RootState,
  onEncrypted?: (text: string) => void,
) => postEncryptLoading(textOf(process, state), onEncrypted);
