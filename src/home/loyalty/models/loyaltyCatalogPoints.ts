export interface CatalogPointsRecord {
  PointsEnough?: string;
  Points?: string;
  Delta?: string;
}

const toNumber = (text = '') => parseInt(text, 10) || 0;

export class LoyaltyCatalogPointsModel {
  readonly isPointsEnough: boolean;
  readonly accumulatedPoints: number;
  /** As long as they aren't enough, those that are missing for the next prize. */
  readonly giftPoints: number;

  constructor({ PointsEnough, Points, Delta }: CatalogPointsRecord) {
    this.isPointsEnough = PointsEnough === 'true';
    this.accumulatedPoints = toNumber(Points);
    this.giftPoints = toNumber(this.isPointsEnough ? Delta : Delta?.replace('-', ''));
  }
}
