import { getMedalliaFormId, getMedalliaToken } from '@/core/configuration/native';
import type { RootState } from '@/core/state';
import { logEvent } from '@/platform/thirdParty/analytics';
import { survey } from '@/platform/thirdParty/survey';
import { withTimeout } from '@/platform/withTimeout';
import { createCustomParameters } from './customParameters';

/** Milliseconds. */
const TIMEOUT = 3000;

/** Service for customer feedback. */
export const MedalliaFacadeNative = {
  initSdk: () => withTimeout(survey.start(getMedalliaToken()), TIMEOUT),
  createCustomParameters,

  setCustomParameters: (auth: RootState['auth'], policies?: RootState['insurances']['list']) =>
    survey.setCustomParameters(createCustomParameters(auth, policies)),

  getFormId: getMedalliaFormId,
  showForm: (formId: string) => withTimeout(survey.showForm(formId), TIMEOUT),

  /** External services turn this analytics event into a survey. */
  openMedalliaFromEvent: (name: string) => logEvent(name),
};
