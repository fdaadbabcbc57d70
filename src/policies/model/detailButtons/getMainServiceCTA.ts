import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { getRules } from './ctaRules';

/** The one service that matters most for a policy; some have none. */
export const getMainServiceCTA = (detail: InsuranceDetailModel) =>
  getRules(detail.labelWebType).find(({ when }) => !when || when(detail))?.offer;
