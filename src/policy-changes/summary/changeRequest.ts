import { capitalizeEveryFirstLetter } from '@/core/formatters/texts';
import type { EmployeeRequestType, RequestType } from '@/core/kinds/requestTypes';
import type { SummaryRow } from '@/ui/flow/summaryRow';

/** Sent as a message to the agency, or as a ticket with one of `IORPRequestTypologiesCodes`. */
export type ChangeRequest =
  | { type: 'default'; requestType: RequestType; employeeRequestType: EmployeeRequestType }
  | { type: 'quarvo'; quarvoRequestType: '04' | '05' };

export interface ChangeRow extends SummaryRow {
  /** Value for the request, if it differs from the one in the summary. */
  typed?: string;
}

export type Answer = string | Omit<ChangeRow, 'title'> | undefined;

export const toSummary = (humanFriendlyForm: Record<string, Answer>): ChangeRow[] =>
  Object.entries(humanFriendlyForm).flatMap(([title, answer]) => {
    const row = typeof answer === 'string' ? { description: answer } : answer;
    return row?.description ? [{ title, ...row }] : [];
  });

/** The agency expects keys like "ValoreContenutoasportabile" for the label "Valore contenutoAsportabile". */
const toKey = (label: string) => capitalizeEveryFirstLetter(label).replace(/\s/g, '');

/** Request fields in the order of the rows. */
export const toRequestFormMap = (summary: readonly ChangeRow[]) =>
  Object.fromEntries(
    summary.map(({ title, description, typed }) => [toKey(title), typed ?? description ?? '']),
  );

/** The agency gets the whole request in one line. */
export const toMessage = (form: Record<string, string>) =>
  Object.entries(form)
    .map(([key, value]) => ` ${key}: ${value.replace(/\r?\n/g, ' ')} |`)
    .join('');
