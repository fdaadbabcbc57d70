import type { RouteParams } from '@/core/navigation/routeParams';
import { getConfirmationRows } from './confirmationRows';

const employee = (employeeRequestType: RouteParams['SentRequest']['employeeRequestType']) =>
  ({ type: 'other_request', requestType: 'default', employeeRequestType }) as const;

test.each<[RouteParams['SentRequest'], string, number, boolean]>([
  [{ type: 'addition_payment', requestType: 'default' }, 'Versamento aggiuntivo', 3, false],
  [{ type: 'edit_contact_data', requestType: 'editContact' }, 'Modifica dati di contatto', 1, false],
  [employee('changePayee'), 'Modifica Beneficiario', 3, false],
  [employee('cancellation'), 'Annulla polizza', 2, true],
  [employee('update_guarantees'), 'Modifica garanzie', 3, true],
])('the confirmation of %j names "%s", and has %d paragraphs', (params, asked, count, isForDirection) => {
  const rows = getConfirmationRows(params);
  expect(rows[0]).toContain(`Hai inviato la richiesta: **${asked}**`);
  expect(rows).toHaveLength(count);
  expect(rows.some((row) => row.includes('Agenzia di Direzione'))).toBe(isForDirection);
});
