import type { Localization } from '@/core/texts/localizationContext';
import type { FieldDescriptor } from '../form/fields';
import type { ChangeRules } from '../form/useChangeForm';
import { type FormValueMap, isTicked } from '../form/values';
import { updateHomeOperationsLabels } from './options';

export type HomeId =
  | 'type'
  | 'address'
  | 'city'
  | 'cap'
  | 'builtDate'
  | 'mq'
  | 'locationPlan'
  | 'propertyType'
  | 'isCoOwned'
  | 'coOwnerType'
  | 'otherCoOwnerTypeDetail'
  | 'commercialValue'
  | 'reconstructionValue'
  | 'totalContentValue'
  | 'theftContentValue'
  | 'cristalContentValue'
  | 'guaranteeContentValue'
  | 'rcCoverageMaximal'
  | 'legalTutelageCoverageMaximal'
  | 'isChangeLocationWithGuaranteesToo'
  | 'guarantees'
  | 'fireGuaranteeDetail'
  | 'causals'
  | 'otherCausalDetail'
  | 'message';

export type HomeFileField = 'questionnaireAttachmentsIds' | 'genericAttachments';

export type HomeValues = FormValueMap<HomeId>;
export type HomeField = FieldDescriptor<HomeId, HomeFileField>;
export type Translate = Localization['t'];

/** True for other guarantees on the same home, false for another home. */
export const isGuaranteeChange = ({ type }: HomeValues) => type === updateHomeOperationsLabels[0];

/** Values and files that depend on other fields. */
export const homeRules = {
  deriveValues: {
    type: (next, before) => (next.type === before.type ? next : { type: next.type, message: next.message }),
    isChangeLocationWithGuaranteesToo: (next) =>
      isTicked(next.isChangeLocationWithGuaranteesToo)
        ? next
        : { ...next, guarantees: '', fireGuaranteeDetail: '', causals: '', otherCausalDetail: '' },
  },
  filesToRemove: {
    type: (next, before) => (next.type === before.type ? [] : ['questionnaireAttachmentsIds']),
  },
} satisfies ChangeRules<HomeId, HomeFileField>;
