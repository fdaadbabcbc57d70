export interface CatalogPointsRecord {
  PointsEnough?: string;
  Points?: string;
  Delta?: string;
}

const toNumber = (text = '') => parseInt(text, 10) || 0;

export class LoyaltyCatalogPointsModel {
  readonly isPointsEnough: boolean;
  readonly accumulatedPoints: number;
  /** Points still missing for the next prize, as long as the customer has too few. */
  readonly giftPoints: number;
  /** Progress towards the next prize, from 0 to 1. */
  readonly progress: number;

  constructor({ PointsEnough, Points, Delta }: CatalogPointsRecord) {
    this.isPointsEnough = PointsEnough === 'true';
    this.accumulatedPoints = toNumber(Points);
    this.giftPoints = this.isPointsEnough ? toNumber(Delta) : Math.abs(toNumber(Delta));
    const points = Math.max(this.accumulatedPoints, 0);
    this.progress = this.isPointsEnough ? 1 : points / (points + this.giftPoints || 1);
  }
}
