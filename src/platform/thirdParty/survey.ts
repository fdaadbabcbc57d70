import { NativeEventEmitter, NativeModules } from 'react-native';

export type SurveyParameters = Record<string, string | number | undefined>;

export interface Survey {
  start: (token: string) => Promise<void>;
  /** Resolves when the form is visible. */
  showForm: (formId: string) => Promise<void>;
  /** Sent with every form shown from now on. */
  setCustomParameters: (parameters: SurveyParameters) => void;
  onSubmitted: (listener: () => void) => () => void;
}

const FORM_SUBMITTED = 'formSubmitted';

/** Native module of the feedback service. */
const native: Omit<Survey, 'onSubmitted'> = NativeModules.FeedbackSurvey;

export const survey: Survey = {
  start: async (token) => native.start(token),
  showForm: async (formId) => native.showForm(formId),
  setCustomParameters: (parameters) => native.setCustomParameters(parameters),
  onSubmitted: (listener) => {
    const emitter = new NativeEventEmitter<{ form: [{ name: string }] }>(NativeModules.FeedbackSurvey);
    const subscription = emitter.addListener('form', ({ name }) => name === FORM_SUBMITTED && listener());
    return () => subscription.remove();
  },
};
