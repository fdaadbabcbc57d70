import type { ProfessionsModel } from '@/access/models/professions';

/** What the backend keeps for somebody without a profession. */
export const NO_PROFESSION = '0';

/** Some conditions have none, as all have while the lists are still to come. */
export const getProfessionsOf = (condition?: string, lists?: ProfessionsModel) =>
  lists?.jobs.find(({ type }) => type === condition)?.data ?? [];
