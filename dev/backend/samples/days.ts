const DAY = 24 * 3600_000;

/** Samples are dated from today on, so that a policy in force stays in force. */
const dayFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

/** As the backend writes its dates. */
export const isoDateIn = (days: number) => `${dayFromNow(days)}T00:00:00`;

/** As its texts show them. */
export const displayDateIn = (days: number) => dayFromNow(days).split('-').reverse().join('/');
