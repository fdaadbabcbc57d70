import type { AccidentModel } from '@/policies/model/claims/accident';
import { failed, idle, loading } from '@/core/loadState';
import type { RootState } from '@/core/state';
import { getAccidentsByInsurance, getAccidentsOpened, getArchiveAccidents } from './claims';

const claims = ['CHIUSO', 'EMISSIONE MANDATO', 'ANNULLATO', 'IGNOTO', 'CHIUSO CON RIPARAZIONE', 'APERTO'].map(
  (result) => ({ result }) as AccidentModel,
);
const [closed, paid, cancelled, , repaired, open] = claims;

const stateWith = (accidents: object) =>
  ({ insurances: { accidents: claims, insurance: { accidents } } }) as unknown as RootState;

const groups = [[paid, open], [closed, repaired], [cancelled]];

test('all claims of the customer are grouped by status', () => {
  const found = getArchiveAccidents(stateWith({}));
  expect(found.map(({ data }) => data)).toEqual(groups);
  expect(found.map(({ key }) => key)).toEqual(['auto', 'home', 'saves']);
});

test.each([
  ['loading', { ...loading, data: claims }, { loading: true, data: [[], [], []] }, loading],
  ['failed', { ...failed, data: [] }, failed, failed],
  ['empty', { ...idle, data: [] }, { ...idle, data: [[], [], []] }, idle],
  [
    'loaded',
    { ...idle, data: claims },
    { ...idle, data: groups },
    { ...idle, data: [paid, cancelled, claims[3], repaired, open] },
  ],
])(
  'the claims of the open policy are grouped and sorted when they are %s',
  (_, slice, byProgress, opened) => {
    const state = stateWith(slice);
    const { data, ...progress } = getAccidentsByInsurance(state);
    expect(data ? { ...progress, data: data.map((group) => group.data) } : progress).toEqual(byProgress);
    expect(getAccidentsOpened(state)).toEqual(opened);
  },
);
