import { clock } from '@/core/clock';
import { failed, idle, loading, type LoadState } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { mockDevice } from '@/platform/testing';
import { getDetailManager, getMainServiceCTA } from './detailManager';
import { getInsuranceButton, getIsDetailWarning } from './policyButton';

const home = { key: 'K', isActive: true, labelWebType: 'PER_LA_CASA', formattedExpiredDate: '01/01/2020' };
const button = { renew: 2, description: '01/01/2999' };

interface Loads {
  data?: object;
  agency?: LoadState<object>;
  accidents?: LoadState<object>;
  buttons?: LoadState<object>;
}

const createState = ({ data = home, agency = idle, accidents = idle, buttons = idle }: Loads) => {
  const insurance = { detail: { ...idle, data }, agency, accidents };
  return { insurances: { insurance, buttons } } as unknown as RootState;
};

beforeEach(() => mockDevice({}));

test.each<[string, Loads, shown: string[], waiting: string[]]>([
  ['everything is loaded', {}, ['Altre richieste', 'Contatta la mia agenzia', 'Sinistri collegati'], []],
  [
    'the agency is loading',
    { agency: loading },
    ['Altre richieste', 'Contatta la mia agenzia', 'Sinistri collegati'],
    ['Altre richieste', 'Contatta la mia agenzia'],
  ],
  ['the agency has failed to load', { agency: failed }, ['Sinistri collegati'], []],
  [
    'the claims are loading',
    { accidents: loading },
    ['Altre richieste', 'Contatta la mia agenzia', 'Sinistri collegati'],
    ['Sinistri collegati'],
  ],
  [
    'the claims have failed to load',
    { accidents: failed },
    ['Altre richieste', 'Contatta la mia agenzia'],
    [],
  ],
])('the right buttons are shown and enabled when %s', (_, loads, shown, waiting) => {
  const entries = getDetailManager(createState(loads)).flatMap((section) => section.data[0]);
  const watched = ['Altre richieste', 'Contatta la mia agenzia', 'Sinistri collegati'];
  const list = (some: typeof entries) =>
    some.map(({ data }) => data?.title).filter((title) => watched.includes(title!));

  expect(list(entries)).toEqual(shown);
  expect(list(entries.filter((entry) => entry.loading))).toEqual(waiting);
});

test('the main service of a policy in force waits for the agency, and fails with it', () => {
  const data = expect.objectContaining({ icon: 'ic_sospensione_riattivazione' });
  expect(getMainServiceCTA(createState({ agency: idle }))).toEqual({ ...idle, data });
  expect(getMainServiceCTA(createState({ agency: loading }))).toEqual({ ...loading, data });
  expect(getMainServiceCTA(createState({ agency: failed }))).toEqual(failed);
  expect(getMainServiceCTA(createState({ data: { ...home, isActive: false } }))).toEqual(idle);
});

test("an employee's policy is recognised by its agency", () => {
  const agency = { ...idle, data: { agencyCode: '905' } };
  const [{ data }] = getDetailManager(createState({ agency }));
  expect(data[0].map((entry) => entry.data?.title)).toContain('Annulla Polizza');
});

const K = { ...idle, data: { K: button } };

test.each<[string, LoadState<object>, object, LoadState<object>, isWarning: boolean]>([
  ['a button that is due late', K, home, { ...idle, data: button }, false],
  ['a button of another policy only', K, { ...home, key: 'L' }, idle, true],
  ['a button without a date', { ...idle, data: { K: { description: '' } } }, home, expect.anything(), false],
  ['no button that is no longer in force', K, { ...home, key: 'L', isActive: false }, idle, false],
  ['a button that is loading', loading, home, loading, false],
  ['a button that failed to load', failed, home, failed, false],
])('a policy with %s warns only if it expires soon', (_, buttons, data, shown, isWarning) => {
  const state = createState({ buttons, data });
  expect(getInsuranceButton(state)).toEqual(shown);
  expect(getIsDetailWarning(state)).toBe(isWarning);
});

test('a policy that stays open also warns once it expires soon', () => {
  const state = createState({
    buttons: { ...idle, data: {} },
    data: { ...home, formattedExpiredDate: '30/06/2026' },
  });
  const warnsOn = (day: number) => {
    jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 4, day).getTime());
    return getIsDetailWarning(state);
  };
  expect([warnsOn(16), warnsOn(17)]).toEqual([false, true]);
});
