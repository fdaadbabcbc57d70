import { createSelector } from 'reselect';
import { idle, type LoadState } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { findBlankForm, type IorpDocumentsModel, type Typology } from './models/documents';
import type { IorpTicketModel } from './models/ticket';

const noTypologies: Typology[] = [];

/** `data` is undefined until the tickets have loaded once. */
export const getIorpTickets = ({ iorp }: RootState, insuranceNumber: string): LoadState<IorpTicketModel[]> =>
  iorp.tickets[insuranceNumber] ?? idle;

/** `contract` is a pension product, or an agency for the forms of its employees. */
export const getIorpDocuments = ({ iorp }: RootState, contract = ''): LoadState<IorpDocumentsModel> =>
  iorp.documents[contract] ?? idle;

export const getIorpTypologiesAndRequests = (state: RootState, contract?: string) =>
  getIorpDocuments(state, contract).data?.typologiesAndRequests ?? noTypologies;

export const getTicketDetail = ({ iorp }: RootState) => iorp.ticketDetail;
const getOpenRequestForm = ({ iorp }: RootState) => iorp.openRequestForm;
export const getQuestionnaireForm = ({ iorp }: RootState) => iorp.questionnaireForm;

/** The request being filled in, with the typology and the form that its codes refer to. */
export const getOpenRequestFormModel = createSelector(
  [
    getOpenRequestForm,
    (state: RootState) => getIorpTypologiesAndRequests(state, getOpenRequestForm(state).policy?.iorpProduct),
  ],
  (form, typologies) => {
    const { typologyId, requestId } = form;
    return {
      ...form,
      typologies,
      selectedTypology: typologies.find(({ code }) => code === typologyId),
      selectedRequest: findBlankForm(typologies, { typologyCode: typologyId, requestCode: requestId }),
    };
  },
);

export type IorpOpenRequestFormModel = ReturnType<typeof getOpenRequestFormModel>;
