/** The requests that can be asked for again only once they have been dealt with. */
export enum REQUEST_CODE {
  deleteAccount = 0,
  otherRequest = 49,
  closeOutAccident = 50,
  editPersonalData = 51,
  requestReactivationWarranty = 52,
  requestRedemption = 53,
  additionPayment = 55,
}
