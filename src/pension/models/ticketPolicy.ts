/** The policy that a ticket is about. */
export interface TicketPolicy {
  insuranceNumber: string;
  /** Employees' savings have tickets too, and none. */
  iorpProduct?: string;
}
