import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { LocalRequestStatusModel, SynchronizedRequestStatusModel } from './requestStatus';

const EXPIRING_DAYS = 10;

const aboutPolicy = [
  REQUEST_CODE.additionPayment,
  REQUEST_CODE.otherRequest,
  REQUEST_CODE.requestReactivationWarranty,
  REQUEST_CODE.requestRedemption,
];

/** Requests to close a claim or to delete the account never match a report: they only expire. */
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

/** Keeps a request on the device until the backend reports it, for `EXPIRING_DAYS` at most. */
export const isStillPending = (status: LocalRequestStatusModel, reported: SynchronizedRequestStatusModel[]) =>
  !isReported(status, reported) &&
  !dayjs.unix(status.timestamp).add(EXPIRING_DAYS, 'day').isBefore(clock.now());
