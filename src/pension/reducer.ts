import { createReducer, type ActionsOf } from '@/core/createReducer';
import { failed, idle, loading } from '@/core/loadState';
import type * as actions from './actions';
import { iorpInitialState, type IorpState, type TicketDetailState } from './state';

/** Ignores results for a screen that was closed. */
const changeDetail = (state: IorpState, screen: string, changes: Partial<TicketDetailState>) =>
  state.ticketDetail.screen === screen ? { ticketDetail: { ...state.ticketDetail, ...changes } } : state;

export const iorpReducer = createReducer<IorpState, ActionsOf<typeof actions>>(iorpInitialState, {
  GET_IORP_DOCUMENTS_LOADING: ({ contract }, { documents }) => ({
    documents: { ...documents, [contract]: loading },
  }),
  GET_IORP_DOCUMENTS_SUCCESS: ({ contract, documents: data }, { documents }) => ({
    documents: { ...documents, [contract]: { ...idle, data } },
  }),
  GET_IORP_DOCUMENTS_ERROR: (contract, { documents }) => ({
    documents: { ...documents, [contract]: failed },
  }),

  // Keeps the previous list while the new one is loading.
  GET_IORP_TICKETS_LOADING: (number, { tickets }) => ({
    tickets: { ...tickets, [number]: { ...tickets[number], ...loading } },
  }),
  GET_IORP_TICKETS_SUCCESS: ({ insuranceNumber, tickets: data }, { tickets }) => ({
    tickets: { ...tickets, [insuranceNumber]: { ...idle, data } },
  }),
  GET_IORP_TICKETS_ERROR: (number, { tickets }) => ({
    tickets: { ...tickets, [number]: { ...tickets[number], ...failed } },
  }),

  GET_IORP_TICKET_DETAIL_LOADING: (begun, { ticketDetail }) => ({
    ticketDetail: {
      ...begun,
      ...loading,
      // Keeps showing the ticket while it reloads after a reply.
      data: ticketDetail.screen === begun.screen ? ticketDetail.data : undefined,
    },
  }),
  GET_IORP_TICKET_DETAIL_SUCCESS: ({ screen, detail }, state) =>
    changeDetail(state, screen, { ...idle, data: detail }),
  GET_IORP_TICKET_DETAIL_ERROR: (screen, state) => changeDetail(state, screen, failed),
  GET_IORP_TICKET_DETAIL_ATTACHMENT_SUCCESS: (attachment, state) => {
    const { data } = state.ticketDetail;
    if (!data) return state;
    const uploadedDocuments = data.uploadedDocuments.map((document) =>
      document.id === attachment.id ? { ...document, ...attachment } : document,
    );
    return { ticketDetail: { ...state.ticketDetail, data: { ...data, uploadedDocuments } } };
  },

  BEGIN_OPEN_REQUEST: (begun) => ({ openRequestForm: begun }),
  SET_OPEN_REQUEST_INPUT: ({ key, value }, { openRequestForm }) => ({
    openRequestForm: {
      ...openRequestForm,
      // Each typology has its own requests, so a new one clears the chosen request.
      ...(key === 'typologyId' && value !== openRequestForm.typologyId && { requestId: undefined }),
      [key]: value || undefined,
    },
  }),

  BEGIN_QUESTIONNAIRE: (begun) => ({ questionnaireForm: begun }),
  SET_QUESTIONNAIRE_FORM_INPUT: ({ key, value }, { questionnaireForm }) => ({
    questionnaireForm: { ...questionnaireForm, [key]: value },
  }),

  // A closing screen may dispatch this after the next screen has set its own state.
  RESET_IORP_STATE: ({ key, screen }, state) =>
    state[key].screen === screen ? { [key]: iorpInitialState[key] } : state,
});
