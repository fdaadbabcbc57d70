/** Codes of the requests that can't be sent again while a previous one is pending. */
export enum REQUEST_CODE {
  deleteAccount = 0,
  otherRequest = 49,
  closeOutAccident = 50,
  editPersonalData = 51,
  requestReactivationWarranty = 52,
  requestRedemption = 53,
  additionPayment = 55,
}
