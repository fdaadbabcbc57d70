import { colors } from '@/ui/theme';
import { CHIUSO_SENZA_RIPARAZIONE, closedStatuses, openStatuses, statusesWithoutFollowUp } from './statuses';

const each = <Value>(statuses: readonly string[], value: Value) =>
  Object.fromEntries(statuses.map((status) => [status, value]));

/** Titles of the claim statuses. */
export const EmissionTitles: Record<string, string | undefined> = {
  ...each(openStatuses, 'Sinistro aperto'),
  ...each(closedStatuses, 'Sinistro chiuso'),
  ...each(statusesWithoutFollowUp, 'Sinistro senza seguito'),
};

export const EmissionGradients: Record<string, readonly string[] | undefined> = {
  ...each(openStatuses, colors.YELLOW_GRADIENT),
  ...each(closedStatuses, colors.BLUE_GRADIENT),
  ...each([CHIUSO_SENZA_RIPARAZIONE, ...statusesWithoutFollowUp], colors.GRAY_GRADIENT),
};
