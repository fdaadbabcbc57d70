import { ApiPaths } from '@/core/backend/apiPaths';
import type { ScreenName } from '@/core/navigation/screens';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { IorpFund } from '@/policies/model/pension/funds';
import * as types from './actionTypes';
import type { IorpDocumentsModel } from './models/documents';
import type { IorpTicketModel } from './models/ticket';
import type { IorpTicketDetailModel, TicketAttachment } from './models/ticketDetail';
import type { TicketPolicy } from './models/ticketPolicy';
import type { Answer, Question } from './questionnaire/answers';
import type { ScreenScopedKey } from './state';

export const navigateToIorpQuotationWebsiteAction = () =>
  ({ type: types.NAVIGATE_TO_IORP_QUOTATION_WEBSITE }) as const;

export interface DocumentsOptions {
  isEmployeeRequest?: boolean;
  /** Shows an error if loading fails while this screen is open. */
  originScreen?: ScreenName;
  /** Code of a form for employees that opens once it has loaded, if `originScreen` is still open. */
  formToOpen?: string;
}

/** Forms of a pension product, or with `isEmployeeRequest` those for the employees of an agency. */
export const getIorpDocumentsLoadingAction = (CodiceContrattoPIP: string, options: DocumentsOptions = {}) =>
  ({
    type: types.GET_IORP_DOCUMENTS_LOADING,
    payload: { contract: CodiceContrattoPIP, ...options },
    apiParams: { apiPath: ApiPaths.getIorpDocuments, params: { CodiceContrattoPIP } },
  }) as const;

export const getIorpDocumentsSuccessAction = (contract: string, documents: IorpDocumentsModel) =>
  ({ type: types.GET_IORP_DOCUMENTS_SUCCESS, payload: { contract, documents } }) as const;

export const getIorpDocumentsErrorAction = (contract: string) =>
  ({ type: types.GET_IORP_DOCUMENTS_ERROR, payload: contract }) as const;

export const getIorpTicketsLoadingAction = (NumeroPolizza: string) =>
  ({
    type: types.GET_IORP_TICKETS_LOADING,
    payload: NumeroPolizza,
    apiParams: { apiPath: ApiPaths.getIorpTickets, params: { NumeroPolizza } },
  }) as const;

export const getIorpTicketsSuccessAction = (insuranceNumber: string, tickets: IorpTicketModel[]) =>
  ({ type: types.GET_IORP_TICKETS_SUCCESS, payload: { insuranceNumber, tickets } }) as const;

export const getIorpTicketsErrorAction = (insuranceNumber: string) =>
  ({ type: types.GET_IORP_TICKETS_ERROR, payload: insuranceNumber }) as const;

/** `screen` identifies the screen that the detail belongs to (see `useScreenScopedState`). */
export const getIorpTicketDetailLoadingAction = (
  screen: string,
  ticket: IorpTicketModel,
  policy: TicketPolicy,
) =>
  ({
    type: types.GET_IORP_TICKET_DETAIL_LOADING,
    payload: { screen, ticket, policy },
    apiParams: { apiPath: ApiPaths.getIorpTicketDetail, params: { IdTicket: ticket.id } },
  }) as const;

export const getIorpTicketDetailSuccessAction = (screen: string, detail: IorpTicketDetailModel) =>
  ({ type: types.GET_IORP_TICKET_DETAIL_SUCCESS, payload: { screen, detail } }) as const;

export const getIorpTicketDetailErrorAction = (screen: string) =>
  ({ type: types.GET_IORP_TICKET_DETAIL_ERROR, payload: screen }) as const;

export const getIorpTicketDetailAttachmentLoadingAction = (IdAllegato: string) =>
  ({
    type: types.GET_IORP_TICKET_DETAIL_ATTACHMENT_LOADING,
    payload: IdAllegato,
    apiParams: { apiPath: ApiPaths.getIorpAttached, params: { IdAllegato } },
  }) as const;

export const getIorpTicketDetailAttachmentSuccessAction = (
  attachment: Pick<TicketAttachment, 'id' | 'base64' | 'mimeType'>,
) => ({ type: types.GET_IORP_TICKET_DETAIL_ATTACHMENT_SUCCESS, payload: attachment }) as const;

export interface NewTicket {
  /** One of `IORPRequestTypologiesCodes`. */
  type: string;
  policy: TicketPolicy;
  /** Employees' changes have fixed titles instead. */
  title?: string;
  description?: string;
  /** Codes of the fund's form that the request is made with. */
  typologyCode?: string;
  requestCode?: string;
  /** Data entered by an employee, sent as JSON. */
  form?: object;
  /** Closed as soon as the fund has the ticket, so that it can't be sent twice. */
  screens: ScreenName[];
}

/** Opens a ticket of any type, with the files of the active form. */
export const startIORPOpenRequestLoadingAction = (ticket: NewTicket) =>
  ({ type: types.START_IORP_OPEN_REQUEST_LOADING, payload: ticket }) as const;

/** Sends a reply about the shown ticket, with the files of the active form. */
export const startIORPUpdateRequestLoadingAction = (note: string) =>
  ({ type: types.START_IORP_UPDATE_REQUEST_LOADING, payload: note }) as const;

export const beginOpenRequestAction = (screen: string, policy: TicketPolicy) =>
  ({ type: types.BEGIN_OPEN_REQUEST, payload: { screen, policy } }) as const;

export const setOpenRequestFormInputAction = (input: {
  key: 'typologyId' | 'requestId' | 'description';
  value?: string;
}) => ({ type: types.SET_OPEN_REQUEST_FORM_INPUT, payload: input }) as const;

export const beginQuestionnaireAction = (screen: string, policy: InsuranceDetailModel, funds: IorpFund[]) =>
  ({ type: types.BEGIN_QUESTIONNAIRE, payload: { screen, policy, funds } }) as const;

export const setQuestionnaireFormInputAction = (input: { key: Question; value: Answer }) =>
  ({ type: types.SET_QUESTIONNAIRE_FORM_INPUT, payload: input }) as const;

/** Saves the answers and opens the questionnaire as a PDF. */
export const postQuestionnaireLoadingAction = () => ({ type: types.POST_QUESTIONNAIRE_LOADING }) as const;

/** Counts one more reminder of the policy's questionnaire. */
export const postIorpIncrementShowCounterLoadingAction = (NumeroPolizza: string) =>
  ({
    type: types.POST_IORP_INCREMENT_SHOW_COUNTER_LOADING,
    payload: NumeroPolizza,
    apiParams: {
      apiPath: ApiPaths.postIorpIncrementShowCounter,
      method: 'post',
      params: { NumeroPolizza, ResettaVisualizzazioni: false },
    },
  }) as const;

/** Resets the state that belongs to a closed screen. */
export const resetIorpStateAction = (key: ScreenScopedKey, screen: string) =>
  ({ type: types.RESET_IORP_STATE, payload: { key, screen } }) as const;
