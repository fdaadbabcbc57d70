import type { Coverage, Good } from '@/claims/open/models/causal';

const USUAL_BRANCHES = ['10', '18'];

export const findCoverageByGood = (coveragesIds: Good['coveragesIds'], coverages: Coverage[] = []) =>
  coverages.find(({ code, technicalBranchCode: branch }) =>
    coveragesIds.some(
      (id) =>
        id.code === code &&
        (id.technicalBranchCode ? id.technicalBranchCode === branch : USUAL_BRANCHES.includes(branch)),
    ),
  );

export const findCoverageByCoverageCode = (code: string, coverages?: Coverage[]) =>
  findCoverageByGood([{ code }], coverages);
