import { getMedalliaFormId, getMedalliaToken } from '@/core/configuration/native';
import type { RootState } from '@/core/state';
import { logEvent } from '@/platform/analytics';
import { survey } from '@/platform/survey';
import { createCustomParameters } from './customParameters';
import { inTime } from './inTime';

/** The service that asks customers for their opinion. */
export const MedalliaFacadeNative = {
  initSdk: () => inTime(survey.start(getMedalliaToken())),
  createCustomParameters,

  setCustomParameters: (auth: RootState['auth'], policies?: RootState['insurances']['list']) =>
    survey.setCustomParameters(createCustomParameters(auth, policies)),

  getFormId: getMedalliaFormId,
  showForm: (formId: string) => inTime(survey.showForm(formId)),

  /** The outside services turn the event into a survey. */
  openMedalliaFromEvent: (name: string) => logEvent(name),
};
