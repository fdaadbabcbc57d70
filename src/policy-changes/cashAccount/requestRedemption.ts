import { Analytics } from '@/core/analytics/analytics';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { mayHaveArrived } from '@/core/backend/httpClient';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { failure } from '@/ui/modals/withLoadingModal';
import type { postRequestRedemptionLoading } from './actions';
import { sendOrder } from './sendOrder';

type Action = ReturnType<typeof postRequestRedemptionLoading>;

export const requestRedemption = ({ payload: { policy, amount }, apiParams }: Action) =>
  sendOrder({
    screen: Screens.redemption,
    policyKey: policy.key,
    send: () => fetchOrThrow(apiParams),
    showError(response, error) {
      const isRejected = response?.Success === false || !mayHaveArrived(error);
      if (isRejected) return failure();
      return failure({
        title: localeManager('insurances.orderMayHaveArrived'),
        description: localeManager('insurances.askBeforeSendingAgain'),
        agencyButton: true,
      });
    },
    log: (ID) => Analytics.insurance.onRedemptionSuccess(ID, policy.annualPrize, amount),
  });
