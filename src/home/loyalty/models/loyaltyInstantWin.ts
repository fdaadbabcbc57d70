export interface InstantWinRecord {
  Name?: string;
  EndDate?: string;
  IsActive?: boolean;
}

/** A contest. */
export class LoyaltyInstantWinModel {
  readonly name?: string;
  readonly endDate?: string;
  /** It is open for play. */
  readonly isActive: boolean;

  constructor({ Name, EndDate, IsActive }: InstantWinRecord) {
    this.name = Name;
    this.endDate = EndDate;
    this.isActive = Boolean(IsActive);
  }
}
