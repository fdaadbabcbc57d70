export interface TicketPolicy {
  insuranceNumber: string;
  /** Undefined for employees' savings, which have tickets as well. */
  iorpProduct?: string;
}
