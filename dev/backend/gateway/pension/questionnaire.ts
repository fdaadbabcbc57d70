import { type Endpoints, failure } from '../endpoint';
import { findNumberedPolicy } from '../policies/findPolicy';

/** The PDF of a pension's questionnaire, and the reminders to fill it in. */
export const questionnaireEndpoints: Endpoints = {
  'ws/GenerazioneDocumentiService/1.0/SalvaQuestionarioIORP': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'CodiceAgenzia', 'NumeroPolizza', 'DatiQuestionario'],
    handler: ({ person, params, origin }) => {
      const { record } = findNumberedPolicy(person, params.NumeroPolizza);
      const answers = Object.keys(params.DatiQuestionario).filter((key) => /^DOM[A0]NDA_/.test(key));
      if (answers.length !== 3) return failure('Il questionario non è completo.');
      const PdfUrl = `${origin}/sites/documenti?documento=questionario&polizza=${record.NumeroPolizza}`;
      return { Success: true, PdfUrl };
    },
  },

  'ws/GenerazioneDocumentiService/1.0/IncrementaVisualizzazioniQuestionarioIorp': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza', 'ResettaVisualizzazioni'],
    handler: ({ person, params }) => {
      findNumberedPolicy(person, params.NumeroPolizza);
      return { Success: true };
    },
  },
};
