import type { Dispatch, UnknownAction } from 'redux';
import { postEncryptLoading } from '@/core/encryption/actions';
import type { Amount } from '@/core/formatters/readAmounts';
import { logEvent } from '@/platform/thirdParty/analytics';

export type StoreDispatch = Dispatch<UnknownAction>;

interface PolicyEvent {
  ID: string;
  Azione: string;
  Premio: Amount;
  Importo?: Amount;
}

/**
 * Analytics only gets encrypted policy keys. Components pass `dispatch` to encrypt `ID` here; workers encrypt
 * it themselves.
 */
export const logPolicyEvent = (event: PolicyEvent, dispatch?: StoreDispatch) => {
  const log = (ID: string) => logEvent('polizza', { ...event, ID });
  if (dispatch) dispatch(postEncryptLoading(event.ID, log));
  else log(event.ID);
};
