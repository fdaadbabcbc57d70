import { Analytics } from '@/core/analytics/analytics';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { Screens } from '@/core/navigation/screens';
import type { postRequestRedemptionLoading } from './actions';
import { sendOrder } from './sendOrder';

type Action = ReturnType<typeof postRequestRedemptionLoading>;

export const requestRedemption = ({ payload: { policy, amount }, apiParams }: Action) =>
  sendOrder({
    screen: Screens.redemption,
    policyKey: policy.key,
    send: () => fetchOrThrow(apiParams),
    log: (ID) => Analytics.insurance.onRedemptionSuccess(ID, policy.annualPrize, amount),
  });
