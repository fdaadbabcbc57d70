/*
 * Creates the customer's notifications from a fixed table, naming one of the policies in the text
 * of a message. Ids follow the table's order from 1, so they are the same at each call.
 */
import type { NotificationRecord } from '@/home/notifications/models/notification';
import { isoDateIn, displayDateIn } from '../days';
import type { Policy } from '../policies/policies';

type Notice = [code: string, title: string, message: string, date: string];

/**
 * Mixes entities, tags and a line break, unlike the shorter messages.
 */
const storm = `<p>Temporali &amp; grandine: l'allerta &egrave; attiva per le <b>prossime 24 ore</b> nella tua zona.
  Metti al riparo l'auto e chiudi bene le finestre.</p>`;

/** All are unread. */
const samples = (policy: string): Notice[] => [
  ['00', 'ALLERTA METEO', storm, isoDateIn(0)],
  ['14', 'Rata in scadenza', '<p>Ricordati di pagare la prossima rata.</p>', isoDateIn(0)],
  ['00', 'Allerta meteo', '<p>Grandine in arrivo nella tua zona.</p>', isoDateIn(-1)],
  ['28', 'Nuovo documento', `<p>Il rendiconto della ${policy} è <b>disponibile</b>.</p>`, isoDateIn(-3)],
  ['30', 'Dichiarazione fiscale', '<p>Scarica i documenti per il 730.</p>', displayDateIn(-9)],
];

/**
 * True only if the number is all digits; a letter, slash or space excludes the policy.
 */
const hasPlainNumber = ({ record }: Policy) => /^\d+$/.test(record.NumeroPolizza);

export const createNotifications = (policies: Policy[]): NotificationRecord[] => {
  // Takes the first match. Without one, also for an empty list, the message says "della tua
  // polizza" instead of giving a number.
  const savings = policies.find(hasPlainNumber);
  const policy = savings ? `polizza ${savings.record.NumeroPolizza}` : 'tua polizza';
  return samples(policy).map(([code, title, message, date], index) => ({
    IdNotifica: index + 1,
    Titolo: title,
    Messaggio: message,
    DataNotifica: date,
    CodiceArgomentoNotifica: code,
    NotificaLetta: false,
  }));
};
