import { createSelector } from 'reselect';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { RootState } from '@/core/state';
import { getDetailManager } from '@/policies/model/selectors/detailManager';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { InsuranceManagerShape } from '@/policies/model/vocabulary/managerShape';
import { getLocalRequestsStatusModel, getSynchronizedRequestsStatusModel } from '../selectors';
import type { SynchronizedRequestStatusModel as Status } from './requestStatus';

const codes = Object.values(REQUEST_CODE).filter((code) => typeof code === 'number');

const recordOf = (isPending: (code: REQUEST_CODE) => boolean) =>
  Object.fromEntries(codes.map((code) => [code, isPending(code)])) as Record<REQUEST_CODE, boolean>;

/** Pending requests, from the device and from the backend. */
const getStatuses = createSelector(
  [getLocalRequestsStatusModel, getSynchronizedRequestsStatusModel],
  (local, synchronized) => [...local, ...synchronized],
);

const isAmong = (statuses: readonly Status[], code: REQUEST_CODE, insuranceNumber?: string) =>
  statuses.some((status) => status.code === code && status.insuranceNumber === insuranceNumber);

/** Works for any policy, not only the open one. */
export const isRequestPending = (state: RootState, code: REQUEST_CODE, insuranceNumber?: string) =>
  isAmong(getStatuses(state), code, insuranceNumber);

/** Pending requests that aren't about a policy, by code. */
export const getGenericRequestsStatus = createSelector([getStatuses], (statuses) =>
  recordOf(
    (code) => code === REQUEST_CODE.editPersonalData && statuses.some((status) => status.code === code),
  ),
);

/** Pending requests about the open policy, by code, among those that its main buttons offer. */
export const getInsuranceRequestsStatus = createSelector(
  [getStatuses, getDetailManager, getInsuranceDetailData],
  (statuses, sections, detail) => {
    const main = sections.find(({ shape }) => shape === InsuranceManagerShape.circular);
    const offered = main?.data[0].map(({ data }) => data?.requestCode) ?? [];
    return recordOf((code) => offered.includes(code) && isAmong(statuses, code, detail?.number));
  },
);
