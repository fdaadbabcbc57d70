/** Whether the price of a renewal was asked for (`confirmed`) or may be (`notConfirmed`). */
export enum RequestRenew {
  none,
  confirmed,
  notConfirmed,
}
