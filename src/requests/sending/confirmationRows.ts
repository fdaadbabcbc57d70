import { EMPLOYEE_REQUEST_MAP, type EmployeeRequestType, REQUEST_MAP } from '@/core/kinds/requestTypes';
import type { RouteParams } from '@/core/navigation/routeParams';
import { localeManager } from '@/core/texts/localeManager';

/** Handled by the companies' own agency, which calls the customer back. */
const variations: (EmployeeRequestType | undefined)[] = [
  'suspension',
  'update_change_vehicle',
  'update_guarantees',
  'update_change_location',
  'cancellation',
];

/** After these there is no premium that could change, so the confirmation doesn't mention it. */
const endings: typeof variations = ['suspension', 'cancellation'];

/** Paragraphs of the confirmation. Text between double asterisks is bold. */
export const getConfirmationRows = ({
  type,
  requestType,
  employeeRequestType,
}: RouteParams['SentRequest']) => {
  const name = employeeRequestType ? EMPLOYEE_REQUEST_MAP[employeeRequestType] : REQUEST_MAP[type];
  const sent = `Hai inviato la richiesta: **${name}**`;
  const premium = `**${localeManager('common.modals.policyPrizeMayChange')}**`;
  if (variations.includes(employeeRequestType)) {
    return [
      sent,
      'La richiesta sarà presa in carico dall’Agenzia di Direzione: sarai contattato per il perfezionamento dell’operazione.',
      ...(endings.includes(employeeRequestType) ? [] : [premium]),
    ];
  }
  const accepted = `${sent}\nLa tua Agenzia la prenderà in carico nei prossimi giorni.`;
  return requestType === 'editContact'
    ? [accepted]
    : [accepted, "Riceverai la conferma dell'avvenuta modifica al tuo indirizzo email.", premium];
};
