import type { RequestType } from '@/core/kinds/requestTypes';
import type { TextKey } from '@/core/texts/textKey';

/** What a form asks for. Each field shows these texts, one after the other, while it is empty. */
interface Inputs {
  title?: TextKey[];
  description: TextKey[];
  /** The request may go out without a word. */
  isTextOptional?: boolean;
  files?: TextKey[];
}

const toAgency: Inputs = { description: ['requests.insertRequest'], files: ['requests.addAttached'] };

const toPensionFund: Inputs = {
  title: ['requests.titleRequest'],
  description: ['requests.insertRequest'],
  files: ['requests.addAttached', 'insurances.optional'],
};

const suspension: Inputs = {
  description: ['requests.insertRequest', 'insurances.optional_female'],
  isTextOptional: true,
};

const inputs: Partial<Record<RequestType, Inputs>> = {
  request_information: toPensionFund,
  complaint: { ...toPensionFund, title: ['iorp.iorp_complaint_title_label'] },
  request_suspension_warranty: suspension,
  request_reactivation_warranty: suspension,
};

export const inputsOf = (type: RequestType) => inputs[type] ?? toAgency;
