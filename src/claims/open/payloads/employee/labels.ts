import * as choices from '@/claims/open/models/choices';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';

const labelled = (getKey: (code?: string) => TextKey | undefined) => (code?: string) => {
  const key = getKey(code);
  return key ? localeManager(key) : '';
};

export const getAuthorityLabel = labelled(choices.getAuthorityLabelFromCode);
export const getBaremeLabel = labelled(choices.getBaremeLabelFromCode);
export const getDriverLabel = labelled(choices.getDriverLabelFromCode);
export const getCounterpartLabel = labelled(choices.getCounterpartLabelFromCode);
export const getSignatureLabel = labelled(choices.getSignatureLabelFromCode);
