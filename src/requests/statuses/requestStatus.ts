import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';
import { REQUEST_CODE } from '@/core/kinds/requestCode';
import type { RequestType } from '@/core/kinds/requestTypes';

/** A request that the agency hasn't handled yet. It blocks others of the same kind. */
interface RequestStatus {
  agencyCode: string;
  insuranceNumber?: string;
  clientCode?: string;
  code: REQUEST_CODE;
}

/** Reported by the backend. */
export interface SynchronizedRequestStatusModel extends RequestStatus {
  guid?: string;
}

/** All other types count as `otherRequest`, and block no button of their own. */
export const requestCodes: Partial<Record<RequestType, REQUEST_CODE>> = {
  delete_account: REQUEST_CODE.deleteAccount,
  edit_personal_data: REQUEST_CODE.editPersonalData,
  other_request: REQUEST_CODE.otherRequest,
  addition_payment: REQUEST_CODE.additionPayment,
  closeout_accident: REQUEST_CODE.closeOutAccident,
  request_redemption: REQUEST_CODE.requestRedemption,
  request_reactivation_warranty: REQUEST_CODE.requestReactivationWarranty,
};

/** Sent from this device and not yet reported by the backend. Persisted on the device. */
export interface LocalRequestStatusModel extends RequestStatus {
  /** Unix time in seconds. */
  timestamp: number;
}

export class LocalRequestStatusModel {
  constructor(type: RequestType, agencyCode: string, insuranceNumber?: string, clientCode?: string) {
    const code = requestCodes[type] ?? REQUEST_CODE.otherRequest;
    Object.assign(this, {
      agencyCode,
      insuranceNumber,
      clientCode,
      code,
      timestamp: dayjs(clock.now()).unix(),
    });
  }
}
