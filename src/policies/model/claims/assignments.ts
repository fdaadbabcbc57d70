import type { AccidentEvent, AssignmentRecord } from './accidentDetail';

const EXPERT = 'perito';

type DescribeEvent = (who: string, kind: string) => [title: string, description: string] | undefined;

/** Events by the status of an assignment, the latest step first. */
const steps: [RegExp, DescribeEvent][] = [
  [/senza riparazione|non confermato/, () => ['Chiuso senza riparazione', 'Il sinistro è stato chiuso.']],
  [
    /con riparazione/,
    (who) => ['Chiuso con riparazione', `La carrozzeria ${who} ha completato la riparazione.`],
  ],
  [
    /^confermato$/,
    (who, kind) =>
      kind === EXPERT ? undefined : ['Conferma incarico', `Puoi recarti alla carrozzeria ${who}.`],
  ],
  [/acquisito/, (who) => ['Acquisizione incarico', `Il sinistro è stato preso in carico da ${who}`]],
  [
    /annullato|stornato/,
    (who, kind) =>
      kind.includes(EXPERT)
        ? ['Annullamento (incarico perito)', `Il perito ${who}.`]
        : ['Annullamento (incarico carrozzeria)', `La carrozzeria ${who}.`],
  ],
  [
    /fatturato|protocollato|espletato/,
    (who) => ['Espletamento incarico', `Il perito ${who} ha eseguito la perizia.`],
  ],
  [/interlocutorio/, (who) => ['In attesa di contatto', `Il perito ${who} proverà a ricontattarti.`]],
  [/aperto/, (who, kind) => [`Incarico ${kind}`, `Il sinistro è stato preso in carico da ${who}.`]],
];

const readContacts = (record: AssignmentRecord): Pick<AccidentEvent, 'expertContacts'> =>
  'EmailIncaricato' in record || 'TelefonoIncaricato' in record
    ? { expertContacts: { email: record.EmailIncaricato, phoneNumber: record.TelefonoIncaricato } }
    : {};

const readStep = (record: AssignmentRecord, status: RegExp, describe: DescribeEvent): AccidentEvent[] => {
  if (!status.test(record.DescrizioneWebStatoIncarico?.toLowerCase() ?? '')) return [];
  const who = `${record.CognomeIncaricato ?? ''} ${record.NomeIncaricato ?? ''}`;
  const event = describe(who, record.DescrizioneTipoIncarico?.toLowerCase() ?? '');
  return event ? [{ title: event[0], description: event[1], ...readContacts(record) }] : [];
};

/** Timeline events for the work of experts and body shops. */
export const getAssignmentEvents = (assignments: AssignmentRecord[]) =>
  steps.flatMap(([status, describe]) => assignments.flatMap((record) => readStep(record, status, describe)));
