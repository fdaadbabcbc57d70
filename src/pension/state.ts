import type { LoadState } from '@/core/loadState';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { IorpFund } from '@/policies/model/pension/funds';
import type { IorpDocumentsModel } from './models/documents';
import type { IorpTicketModel } from './models/ticket';
import type { IorpTicketDetailModel } from './models/ticketDetail';
import type { TicketPolicy } from './models/ticketPolicy';
import type { QuestionnaireAnswers } from './questionnaire/answers';

/** State that belongs to one open screen, and is reset when that screen closes. */
interface ScreenScoped {
  screen?: string;
}

export interface TicketDetailState extends ScreenScoped, LoadState<IorpTicketDetailModel> {
  ticket?: IorpTicketModel;
  policy?: TicketPolicy;
}

/** Request to a pension fund. Its files are in the screen's upload session. */
interface OpenRequestForm extends ScreenScoped {
  policy?: TicketPolicy;
  typologyId?: string;
  requestId?: string;
  description?: string;
}

interface QuestionnaireForm extends ScreenScoped, QuestionnaireAnswers {
  policy?: InsuranceDetailModel;
  funds: IorpFund[];
}

export interface IorpState {
  /** By policy number. */
  tickets: Partial<Record<string, LoadState<IorpTicketModel[]>>>;
  /** By pension product, or by agency for the forms of its employees. */
  documents: Partial<Record<string, LoadState<IorpDocumentsModel>>>;
  ticketDetail: TicketDetailState;
  openRequestForm: OpenRequestForm;
  questionnaireForm: QuestionnaireForm;
}

export type ScreenScopedKey = 'ticketDetail' | 'openRequestForm' | 'questionnaireForm';

export const iorpInitialState: IorpState = {
  tickets: {},
  documents: {},
  ticketDetail: { loading: false, error: false },
  openRequestForm: {},
  questionnaireForm: { funds: [] },
};
