import { clock } from '@/core/clock';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { dayjs } from '@/platform/dayjs';
import type { LocalRequestStatusModel, SynchronizedRequestStatusModel } from './requestStatus';

const EXPIRING_DAYS = 10;

const aboutPolicy = [
  REQUEST_CODE.additionPayment,
  REQUEST_CODE.otherRequest,
  REQUEST_CODE.requestReactivationWarranty,
  REQUEST_CODE.requestRedemption,
];

/** Claims to be closed and accounts to be deleted are never recognised in a report: they only expire. */
const isReported = (
  { code, insuranceNumber }: LocalRequestStatusModel,
  reported: SynchronizedRequestStatusModel[],
) =>
  reported.some(
    (other) =>
      other.code === code &&
      (code === REQUEST_CODE.editPersonalData ||
        (aboutPolicy.includes(code) && other.insuranceNumber === insuranceNumber)),
  );

/** Whether the device has to go on remembering a request, as the backend doesn't yet. */
export const isStillPending = (status: LocalRequestStatusModel, reported: SynchronizedRequestStatusModel[]) =>
  !isReported(status, reported) &&
  !dayjs.unix(status.timestamp).add(EXPIRING_DAYS, 'day').isBefore(clock.now());
