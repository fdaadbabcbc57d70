import { itAuth } from '@/access/texts/auth';
import { appI18n, IT } from '@/core/texts/appI18n';
import { itAccessibility } from '@/core/texts/it/accessibility';
import { itCommon } from '@/core/texts/it/common';
import { itLoyalties } from '@/core/texts/it/loyalties';
import { itInsurances } from '@/policies/model/texts/insurances';
import { itProfile } from '@/profile/texts/profile';
import { itServices } from '@/services/texts/services';

/** Texts needed before the lazy parts have loaded: those of the login screen and of errors. */
export const initialTexts = {
  common: itCommon,
  auth: itAuth,
  insurances: itInsurances,
  loyalties: itLoyalties,
  profile: itProfile,
  services: itServices,
  accessibility: itAccessibility,
} as const;

appI18n.register(IT, initialTexts);
