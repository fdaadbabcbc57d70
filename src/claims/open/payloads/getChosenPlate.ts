import type { ClaimDraft } from '@/claims/open/models/claimDraft';

/** The customer chooses a car only if the policy has several. Otherwise, the policy's number tells which one it is. */
export const getChosenPlate = ({ policy, plate }: ClaimDraft) =>
  (policy?.plates?.length ?? 0) > 1 && plate ? plate : undefined;
