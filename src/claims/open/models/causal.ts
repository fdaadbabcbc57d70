import type { TextKey } from '@/core/texts/textKey';

/** A guarantee of a home policy, valid on the day the claim is opened. */
export interface Coverage {
  code: string;
  technicalBranchCode: string;
  riskCode: string;
  cobCode: string;
  description: string;
}

/** Property that can be damaged, such as the structure or the solar panels. */
export interface Good {
  title: TextKey;
  description?: TextKey;
  /** Sent to the claims service if this was damaged. */
  causalCode: string;
  /** Guarantees that cover it. Without a branch, any of the `USUAL_BRANCHES` matches. */
  coveragesIds: { code: string; technicalBranchCode?: string }[];
}

/** A cause of damage that the home policy covers. */
export interface StoredCausal {
  type: string;
  isWeather: boolean;
  isCovered: boolean;
  title: TextKey;
  description?: TextKey;
  hasGoods: boolean;
  goods: Good[];
  /** Causal code and guarantee of a cause without goods. */
  code?: string;
  coverageCode?: string;
}
