import { getMedalliaFormId, getMedalliaToken } from '@/core/configuration/native';
import type { RootState } from '@/core/state';
import { logEvent } from '@/platform/analytics';
import { inTime } from '@/platform/inTime';
import { survey } from '@/platform/survey';
import { createCustomParameters } from './customParameters';

/** Nobody waits long for the service. */
const PATIENCE = 3000;

/** The service that asks customers for their opinion. */
export const MedalliaFacadeNative = {
  initSdk: () => inTime(survey.start(getMedalliaToken()), PATIENCE),
  createCustomParameters,

  setCustomParameters: (auth: RootState['auth'], policies?: RootState['insurances']['list']) =>
    survey.setCustomParameters(createCustomParameters(auth, policies)),

  getFormId: getMedalliaFormId,
  showForm: (formId: string) => inTime(survey.showForm(formId), PATIENCE),

  /** The outside services turn the event into a survey. */
  openMedalliaFromEvent: (name: string) => logEvent(name),
};
