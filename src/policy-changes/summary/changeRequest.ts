import { capitalizeEveryFirstLetter } from '@/core/formatters/texts';
import type { EmployeeRequestType, RequestType } from '@/core/kinds/requestTypes';
import type { SummaryRow } from '@/ui/flow/summaryRow';

/** Where a change is asked for: of the agency by a message, or by a ticket of one of `IORPRequestTypologiesCodes`. */
export type ChangeRequest =
  | { type: 'default'; requestType: RequestType; employeeRequestType: EmployeeRequestType }
  | { type: 'quarvo'; quarvoRequestType: '04' | '05' };

export interface ChangeRow extends SummaryRow {
  /** What the request says, where the summary shows it otherwise. */
  typed?: string;
}

export type Answer = string | Omit<ChangeRow, 'title'> | undefined;

export const toSummary = (humanFriendlyForm: Record<string, Answer>): ChangeRow[] =>
  Object.entries(humanFriendlyForm).flatMap(([title, answer]) => {
    const row = typeof answer === 'string' ? { description: answer } : answer;
    return row?.description ? [{ title, ...row }] : [];
  });

/** "Valore contenutoAsportabile" is known to the agency as "ValoreContenutoasportabile". */
const toKey = (label: string) => capitalizeEveryFirstLetter(label).replace(/\s/g, '');

/** What a request says, in the order of its rows. */
export const toRequestFormMap = (summary: readonly ChangeRow[]) =>
  Object.fromEntries(
    summary.map(({ title, description, typed }) => [toKey(title), typed ?? description ?? '']),
  );

/** The agency gets all of it in one line. */
export const toMessage = (form: Record<string, string>) =>
  Object.entries(form)
    .map(([key, value]) => ` ${key}: ${value.replace(/\r?\n/g, ' ')} |`)
    .join('');
