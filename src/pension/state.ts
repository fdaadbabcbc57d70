import type { LoadState } from '@/core/loadState';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { IorpFund } from '@/policies/model/pension/funds';
import type { IorpDocumentsModel } from './models/documents';
import type { IorpTicketModel } from './models/ticket';
import type { IorpTicketDetailModel } from './models/ticketDetail';
import type { TicketPolicy } from './models/ticketPolicy';
import type { QuestionnaireAnswers } from './questionnaire/answers';

/** What lasts as long as the screen that began it, which it names by the key of its route. */
interface ScreenScoped {
  screen?: string;
}

export interface TicketDetailState extends ScreenScoped, LoadState<IorpTicketDetailModel> {
  ticket?: IorpTicketModel;
  policy?: TicketPolicy;
}

/** A request to the fund; its files are those of the screen's upload session. */
interface OpenRequestForm extends ScreenScoped {
  policy?: TicketPolicy;
  typologyId?: string;
  requestId?: string;
  description?: string;
}

interface QuestionnaireForm extends ScreenScoped, QuestionnaireAnswers {
  policy?: InsuranceDetailModel;
  /** What the policy is invested in. */
  funds: IorpFund[];
}

export interface IorpState {
  /** By the number of their policy. */
  tickets: Partial<Record<string, LoadState<IorpTicketModel[]>>>;
  /** By what they belong to: a pension's product, or the agency of employees. */
  documents: Partial<Record<string, LoadState<IorpDocumentsModel>>>;
  ticketDetail: TicketDetailState;
  openRequestForm: OpenRequestForm;
  questionnaireForm: QuestionnaireForm;
}

/** What a screen begins and ends. */
export type ScreenScopedKey = 'ticketDetail' | 'openRequestForm' | 'questionnaireForm';

export const iorpInitialState: IorpState = {
  tickets: {},
  documents: {},
  ticketDetail: { loading: false, error: false },
  openRequestForm: {},
  questionnaireForm: { funds: [] },
};
