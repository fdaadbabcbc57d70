import type { RequestType } from '@/core/kinds/requestTypes';
import type { TextKey } from '@/core/texts/textKey';

/** Fields of a form. Each lists the texts that make up its placeholder. */
interface Inputs {
  title?: TextKey[];
  description: TextKey[];
  /** The request can be sent without text. */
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
