import { useStore } from 'react-redux';
import { getInitialConfiguration } from '@/core/configuration/native';
import { navigateTo } from '@/core/navigation/navigator';
import type { PressedPolicy } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { type RootState, useAppDispatch } from '@/core/state';
import { postEncryptRenewLoading, RENEW, RENEWTV } from '@/policies/model/renewal/handOff';
import { useAdditionalInfo } from '../additionalInfo/useAdditionalInfo';

/** `text` must stay as the backend has encrypted it, without URL encoding. */
const composeUrl = (text: string) => `${getInitialConfiguration().web_site}rinnovi-app?app=${text}`;

/** Data of a policy's renewal, with the handlers that continue it. */
export const useDiscoverRenewal = (policy: PressedPolicy) => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const pressed = useAdditionalInfo(policy, 'renew');
  const { renew, hasRenew = false } = pressed.record ?? {};

  const openRenewalPage = (process: typeof RENEW | typeof RENEWTV) =>
    dispatch(
      postEncryptRenewLoading(process, getState(), (text) =>
        navigateTo(Screens.webPage, { uri: composeUrl(text) }),
      ),
    );

  const onPressRenew = () => {
    if (renew?.blocked) navigateTo(Screens.blockedRenewal);
    else if (renew?.traditional) navigateTo(Screens.paymentRenewal, policy);
    else openRenewalPage(RENEW);
  };

  return { ...pressed, renew, hasRenew, onPressRenew, onPressRenewTv: () => openRenewalPage(RENEWTV) };
};
