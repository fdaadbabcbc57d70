export interface InstantWinRecord {
  Name?: string;
  EndDate?: string;
  IsActive?: boolean;
}

/** Contest of the loyalty programme. */
export class LoyaltyInstantWinModel {
  readonly name?: string;
  readonly endDate?: string;
  /** Open for play. */
  readonly isActive: boolean;

  constructor({ Name, EndDate, IsActive }: InstantWinRecord) {
    this.name = Name;
    this.endDate = EndDate;
    this.isActive = Boolean(IsActive);
  }
}
