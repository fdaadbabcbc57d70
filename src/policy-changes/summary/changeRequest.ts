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

type Answer = string | Omit<ChangeRow, 'title'> | undefined;

/** The values of all fields, named as the agency expects them. Fields that are `null` aren't sent. */
export type HumanFriendlyForm<Id extends string> = Record<Id, [name: string, answer: Answer] | null>;

export const toSummary = (humanFriendlyForm: HumanFriendlyForm<string>): ChangeRow[] =>
  Object.values(humanFriendlyForm).flatMap((field) => {
    if (!field) return [];
    const [title, answer] = field;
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
