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

const takenCharge = 'La tua Agenzia la prenderà in carico nei prossimi giorni.';

/** Paragraphs of the confirmation. Text between double asterisks is bold. */
export const getConfirmationRows = ({
  type,
  requestType,
  employeeRequestType,
}: RouteParams['SentRequest']) => {
  const asked = employeeRequestType ? EMPLOYEE_REQUEST_MAP[employeeRequestType] : REQUEST_MAP[type];
  if (requestType === 'editContact') return [`Hai richiesto una **${asked}**\n${takenCharge}`];

  const change = `Hai richiesto una modifica di **${asked}**`;
  const premium = `**${localeManager('common.modals.policyPrizeMayChange')}**`;
  if (!variations.includes(employeeRequestType)) {
    return [
      `${change}\n${takenCharge}`,
      "Riceverai la conferma dell'avvenuta modifica al tuo indirizzo email.",
      premium,
    ];
  }
  return [
    change,
    'La richiesta sarà presa in carico dall’Agenzia di Direzione: sarai contattato per il perfezionamento dell’operazione.',
    ...(endings.includes(employeeRequestType) ? [] : [premium]),
  ];
};
