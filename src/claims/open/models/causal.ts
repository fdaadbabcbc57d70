import type { TextKey } from '@/core/texts/textKey';

/** A guarantee that a home policy covers on the day of the claim. */
export interface Coverage {
  /** Of the guarantee. */
  code: string;
  technicalBranchCode: string;
  riskCode: string;
  cobCode: string;
  description: string;
}

/** Something that may have been damaged. */
export interface Good {
  title: TextKey;
  description?: TextKey;
  /** What the claim is opened with when this was hit. */
  causalCode: string;
  /** The guarantees that cover it; without a branch, one of the usual two is meant. */
  coveragesIds: { code: string; technicalBranchCode?: string }[];
}

/** A cause of damage that a home policy covers. */
export interface StoredCausal {
  type: string;
  isWeather: boolean;
  isCovered: boolean;
  title: TextKey;
  description?: TextKey;
  hasGoods: boolean;
  goods: Good[];
  /** Where no good is chosen, the cause has a code of its own, and the guarantee that covers it. */
  code?: string;
  coverageCode?: string;
}
