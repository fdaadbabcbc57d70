import { Analytics } from '@/core/analytics/analytics';
import { MAX_ATTEMPTS } from '@/core/backend/nonRetriableCalls';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { Screens } from '@/core/navigation/screens';
import type { postRequestMngPlanLoading } from './actions';
import { sendOrder } from './sendOrder';

type Action = ReturnType<typeof postRequestMngPlanLoading>;

export const requestManage = ({ payload: { policy, amount }, apiParams }: Action) =>
  sendOrder({
    screen: Screens.planManagement,
    policyKey: policy.key,
    // Safe to retry, unlike a withdrawal: sending the same plan twice has no further effect.
    send: () => fetchOrThrow(apiParams, { retries: MAX_ATTEMPTS }),
    log: (ID) => Analytics.insurance.onPlanManagementSuccess(ID, policy.annualPrize, amount),
  });
