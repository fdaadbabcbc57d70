/*
 * Turns a short table of samples into the backend's notification records. Ages are counted back
 * from today on each call, so a sample with 3 days is dated three days ago whenever the mock runs.
 */
import { inDays } from './days';

const samples: [code: string, topic: string, title: string, message: string, daysAgo: number, read?: true][] =
  [
    ['00', 'Meteo', 'Allerta meteo', '<p>Temporali in arrivo nella tua zona.</p>', 0],
    ['14', 'Rate', 'Rata in scadenza', '<p>Ricordati di pagare la prossima rata.</p>', 0],
    ['28', 'Documenti', 'Nuovo documento', '<p>Il rendiconto della tua polizza è <b>disponibile</b>.</p>', 3],
    ['30', 'Documenti', 'Dichiarazione fiscale', '<p>Scarica i documenti per il 730.</p>', 9, true],
  ];

/**
 * Ids follow the table's order from 1, so a row inserted in the middle renumbers those after it. A
 * row without the last element counts as unread.
 */
export const createNotifications = () =>
  samples.map(([code, topic, title, message, daysAgo, isRead = false], index) => ({
    IdNotifica: index + 1,
    Titolo: title,
    Messaggio: message,
    DataNotifica: inDays(-daysAgo),
    CodiceArgomentoNotifica: code,
    DescrizioneArgomentoNotifica: topic,
    NotificaLetta: isRead,
    Cancellabile: true,
  }));
