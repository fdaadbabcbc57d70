/** A request sent from this device that the backend has not reported back yet. */
export interface LocalRequestStatusModel {
  agencyCode: string;
  insuranceNumber?: string;
  clientCode?: string;
  code: number;
  /** When it was sent, in seconds. */
  timestamp: number;
}
