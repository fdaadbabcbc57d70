/**
 * Status of the price request for a renewal: `confirmed` if it was sent, `notConfirmed` if it can be sent.
 */
export enum RequestRenew {
  none,
  confirmed,
  notConfirmed,
}
