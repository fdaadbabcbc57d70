/*
 * Maps the name of a loyalty stage to its points and contests.
 */
import type { CatalogPointsRecord } from '@/home/loyalty/models/loyaltyCatalogPoints';
import type { InstantWinRecord } from '@/home/loyalty/models/loyaltyInstantWin';
import { isoDateIn } from '../days';

/**
 * The dates of both contests are computed when the module loads, so they don't move while the
 * server keeps running.
 */
const openContest: InstantWinRecord = { Name: 'Tenta la fortuna', EndDate: isoDateIn(20), IsActive: true };
const closedContest: InstantWinRecord = { Name: 'Estate a premi', EndDate: isoDateIn(-30), IsActive: false };

interface Membership {
  /**
   * `Delta` is the distance from the points needed: 1025 with 25 and 850 with -150 both imply
   * 1000.
   */
  points?: CatalogPointsRecord;
  contests: InstantWinRecord[];
}

/** Customers at each stage of the loyalty programme. */
export const memberships = {
  prizeReady: {
    points: { PointsEnough: 'true', Delta: '25', Points: '1025' },
    contests: [openContest, closedContest],
  },
  pointsMissing: {
    points: { PointsEnough: 'false', Delta: '-150', Points: '850' },
    contests: [openContest],
  },
  withoutPoints: { contests: [closedContest] },
} satisfies Record<string, Membership>;

/**
 * A customer without a stage gets undefined.
 */
export const membershipOf = (name?: keyof typeof memberships): Membership | undefined =>
  name && memberships[name];
