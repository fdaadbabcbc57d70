import type { ProfessionsModel } from '@/access/models/professions';

/** The backend's code for "no profession". */
export const NO_PROFESSION = '0';

/** Empty for conditions without professions, and while the lists load. */
export const getProfessionsOf = (condition?: string, lists?: ProfessionsModel) =>
  lists?.jobs.find(({ type }) => type === condition)?.data ?? [];
