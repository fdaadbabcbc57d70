import { createEmitter } from '../emitter';
import { showAlert } from '../window/alert';
import type { Survey, SurveyParameters } from './survey';

const submission = createEmitter();
let isStarted = false;
let parameters: SurveyParameters = {};

/** The local backend simulates the feedback service, so that tests can make it fail or time out. */
const send = async (message: object) => {
  const response = await fetch('/preview/survey', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(message),
  });
  if (!response.ok) throw new Error(`The feedback service responds with status ${response.status}.`);
};

export const survey: Survey = {
  start: async (token) => {
    await send({ token });
    isStarted = true;
  },
  showForm: async (formId) => {
    if (!isStarted) throw new Error('The feedback service has not been started.');
    const submit = () => {
      send({ formId, parameters }).catch(() => {});
      submission.emit();
    };
    showAlert('Feedback', 'Ti piace la nostra app?', [
      { text: 'Sì, invia', onPress: submit },
      { text: 'Chiudi', style: 'cancel' },
    ]);
  },
  setCustomParameters: (given) => {
    parameters = given;
  },
  onSubmitted: submission.subscribe,
};
