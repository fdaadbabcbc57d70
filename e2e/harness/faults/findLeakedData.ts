import { createPeople } from '../../../dev/backend/people';
import type { LaunchedApp } from '../launchApp';

const people = createPeople();

const known: Record<string, (string | undefined)[]> = {
  password: people.map(({ password }) => password),
  'e-mail': people.map(({ email }) => email),
  'fiscal code': people.map(({ client }) => client.CodiceFiscale),
  'phone number': people.map(({ client }) => client.NumeroCellulare),
  name: people.map(({ client }) => client.Cognome),
  'policy number': people.flatMap(({ policies }) => policies.map(({ record }) => record.NumeroPolizza)),
};

/** Whole words only: "Conti" is no customer in "Continua". */
const toPattern = (texts: (string | undefined)[]) => {
  const words = texts.flatMap((text) => (text ? [text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')] : []));
  return new RegExp(`(?<![\\p{L}\\d])(${words.join('|')})(?![\\p{L}\\d])`, 'iu');
};

const patterns = [
  ...Object.entries(known).map(([kind, texts]) => [kind, toPattern(texts)] as const),
  ['token', /eyJ[\w-]+\.[\w-]+\.[\w-]+/] as const,
];

/**
 * Where a customer's data lie open that should not. What the app stores encrypted can't be found, and the
 * preview's secure storage, which the browser alone can read, isn't looked into.
 */
export const findLeakedData = async ({ page, backend, said }: LaunchedApp, typed: string[]) => {
  const places = {
    'local storage': await page.evaluate(() => JSON.stringify(localStorage)),
    'session storage': await page.evaluate(() => JSON.stringify(sessionStorage)),
    'the console': said.join('\n'),
    analytics: JSON.stringify((await backend.received('/analytics')).map(({ params }) => params)),
  };
  const all = typed.length > 0 ? [...patterns, ['typed text', toPattern(typed)] as const] : patterns;
  return Object.entries(places).flatMap(([place, text]) => {
    const kinds = all.filter(([, pattern]) => pattern.test(text)).map(([kind]) => kind);
    return kinds.length > 0 ? [`${kinds.join(', ')} in ${place}`] : [];
  });
};
