import type { FundsRecord } from '../detail/detailRecord';
import { getPensionFunds, type IorpFund } from './funds';
import type { PensionRecord } from './pensionRecord';
import { checkQuestionnaireBtnVisibilityBy } from './questionnaire';
import { getSupplementaryPension, type SupplementaryPension } from './supplementaryPension';

/** Additional data of a pension policy. */
export interface IorpDetailExtensionModel {
  funds?: IorpFund[];
  supplementaryPension?: SupplementaryPension;
  questionnaireAlertCounter?: string;
  questionnaireLastEditDate?: string;
  questionnaireVisibility?: boolean;
}

interface PensionParts {
  iorpProduct: string;
  funds?: FundsRecord;
  supplementaryPensionSchema?: PensionRecord;
  additionalInfo?: Record<string, string | undefined>;
  validityDate?: string;
}

const readPension = (parts: PensionParts): IorpDetailExtensionModel => ({
  funds: getPensionFunds(parts.iorpProduct, parts.funds),
  supplementaryPension: getSupplementaryPension(parts.supplementaryPensionSchema),
  questionnaireAlertCounter: parts.additionalInfo?.numerorichiesteQuestionarioIorp,
  questionnaireLastEditDate: parts.additionalInfo?.dataCompilazioneQuestionarioIorp,
  questionnaireVisibility: checkQuestionnaireBtnVisibilityBy(parts.validityDate),
});

export class IorpDetailExtensionModel {
  constructor(parts: PensionParts) {
    Object.assign(this, readPension(parts));
  }
}
