import { Analytics } from '@/core/analytics/analytics';
import { ATTEMPTS } from '@/core/backend/callsMadeOnce';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { Screens } from '@/core/navigation/screens';
import type { postRequestMngPlanLoading } from './actions';
import { sendOrder } from './sendOrder';

type Action = ReturnType<typeof postRequestMngPlanLoading>;

export const requestManage = ({ payload: { policy, amount }, apiParams }: Action) =>
  sendOrder({
    screen: Screens.planManagement,
    policyKey: policy.key,
    // Said twice it sets the same plan, unlike a withdrawal.
    send: () => fetchAnswer(apiParams, { retries: ATTEMPTS }),
    log: (ID) => Analytics.insurance.onPlanManagementSuccess(ID, policy.annualPrize, amount),
  });
