/*
 * Searches what the app has stored, logged or sent to analytics for data of the local test
 * customers, for tokens and for texts typed in the walk. The patterns for the customers are built
 * once, when the module loads, and the one for typed texts at each call. Each result names the
 * kinds of data and the place, as in "password, e-mail in the console", but not the value itself.
 */
import { createPeople } from '../../../dev/backend/people';
import type { LaunchedApp } from '../observer';

const people = createPeople();

const known: Record<string, (string | undefined)[]> = {
  password: people.map(({ password }) => password),
  'e-mail': people.map(({ email }) => email),
  'fiscal code': people.map(({ client }) => client.CodiceFiscale),
  'phone number': people.map(({ client }) => client.NumeroCellulare),
  name: people.map(({ client }) => client.Cognome),
  'policy number': people.flatMap(({ policies }) => policies.map(({ record }) => record.NumeroPolizza)),
};

/** Matches whole words only: the name "Conti" is not in "Continua". */
const toPattern = (texts: (string | undefined)[]) => {
  // Missing values are dropped, and special characters are escaped, so that the dot of an e-mail
  // address matches only a dot.
  const words = texts.flatMap((text) => (text ? [text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')] : []));
  return new RegExp(`(?<![\\p{L}\\d])(${words.join('|')})(?![\\p{L}\\d])`, 'iu');
};

const patterns = [
  ...Object.entries(known).map(([kind, texts]) => [kind, toPattern(texts)] as const),
  ['token', /eyJ[\w-]+\.[\w-]+\.[\w-]+/] as const,
];

/**
 * Finds a customer's data in storage, logs and analytics. Doesn't check encrypted values or the preview's
 * secure storage.
 */
export const findLeakedData = async ({ page, backend, consoleMessages }: LaunchedApp, typed: string[]) => {
  const places = {
    'local storage': await page.evaluate(() => JSON.stringify(localStorage)),
    'session storage': await page.evaluate(() => JSON.stringify(sessionStorage)),
    'the console': consoleMessages.join('\n'),
    analytics: JSON.stringify((await backend.received('/analytics')).map(({ params }) => params)),
  };
  // Without typed texts, the pattern would have an empty group and match between the braces of
  // "{}".
  const all = typed.length > 0 ? [...patterns, ['typed text', toPattern(typed)] as const] : patterns;
  return Object.entries(places).flatMap(([place, text]) => {
    const kinds = all.filter(([, pattern]) => pattern.test(text)).map(([kind]) => kind);
    return kinds.length > 0 ? [`${kinds.join(', ')} in ${place}`] : [];
  });
};
