import { runFeature } from '@/access/testing';
import type { MockResponses } from '@/core/backend/testing';
import { doLogout } from '@/core/session';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { TOOLTIPS_UPDATE_FLOW_CONDITIONAL, TOOLTIPS_UPDATE_FLOW_STATUS } from '@/ui/tour/actionTypes';
import {
  getAdsStatusLoadingAction,
  getJakalaSSOInfoLoadingAction,
  setAdStatusByCodeLoadingAction,
} from './actions';
import { AdCodes } from './models/ad';
import { loyaltiesReducer } from './reducer';
import { getAdByCode } from './selectors';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const app = runFeature(responses, { loyalties: loyaltiesReducer }, actionWatcher);
  return { ...app, loyalties: () => app.getState().loyalties };
};

const ssoInfo = { JakalaSSOInfo: { data: { Token: 'a+b', Url: 'https://loyalty.example' } } };
const balance = (Props: object) => ({ JakalaSaldoPunti: { data: { Code: 'OK', Props } } });
const without = { JakalaSaldoPunti: { data: { Code: 'KO' } } };
const contests = (...data: object[]) => ({ JakalaInstantWin: { data } });
const closed = { Name: 'Estate a premi', IsActive: false };

test.each([
  [{ PointsEnough: 'true', Points: '1025', Delta: '25' }, 1025, 25, 1],
  [{ PointsEnough: 'false', Points: '850', Delta: '-150' }, 850, 150, 0.85],
  [{ PointsEnough: 'TRUE', Points: '0', Delta: '0' }, 0, 0, 0],
  [{ PointsEnough: true, Points: -40, Delta: -10 }, -40, 10, 0],
])(
  'reads the points and the progress of the balance %j',
  async (record, accumulatedPoints, giftPoints, progress) => {
    const { dispatch, loyalties } = start({ ...ssoInfo, ...balance(record), ...contests() });
    dispatch(getJakalaSSOInfoLoadingAction());
    await advanceTimers();
    expect(loyalties().catalogPoints.data).toMatchObject({ accumulatedPoints, giftPoints, progress });
  },
);

test.each([
  ['points and no contest', true, { ...balance({}), ...contests() }],
  ['no points and a closed contest', true, { ...without, ...contests(closed) }],
  ['no points and no contest', false, { ...without, ...contests() }],
  ['nothing that could be loaded', false, {}],
])('with %s, the home tour has a loyalty step: %s', async (_, conditionalMet, responses) => {
  const { dispatch, actions, loyalties } = start({ ...ssoInfo, ...responses });
  dispatch(getJakalaSSOInfoLoadingAction());
  await advanceTimers();
  expect(actions.slice(-2)).toMatchObject([
    { type: TOOLTIPS_UPDATE_FLOW_CONDITIONAL, payload: { type: 'homeTutorial', conditionalMet } },
    { type: TOOLTIPS_UPDATE_FLOW_STATUS, payload: { type: 'insuranceTutorial', status: 'enabled' } },
  ]);
  expect(loyalties()).toMatchObject({ catalogPoints: { load: false }, instantWin: { load: false } });
});

test('without single sign-on there are neither points nor contests', async () => {
  const { dispatch, loyalties, sent } = start({ JakalaSSOInfo: { data: { CodErrore: 'KO' } } });
  dispatch(getJakalaSSOInfoLoadingAction());
  await advanceTimers();
  expect(sent).toHaveLength(1);
  expect(loyalties().ssoInfo.load).toBe(false);
});

test('reloading the programme while its points load ends every loading state', async () => {
  const late = async () => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    return { data: { Code: 'OK', Props: {} } };
  };
  const { dispatch, loyalties, types } = start({ ...ssoInfo, ...contests(closed), JakalaSaldoPunti: late });
  const load = async () => {
    dispatch(getJakalaSSOInfoLoadingAction());
    await jest.advanceTimersByTimeAsync(100);
  };
  await load();
  await load();
  expect(loyalties()).toMatchObject({ ssoInfo: { load: false }, catalogPoints: { load: true } });
  await advanceTimers();
  expect(loyalties()).toMatchObject({ catalogPoints: { load: false }, instantWin: { load: false } });
  expect(types()).toContain(TOOLTIPS_UPDATE_FLOW_CONDITIONAL);
});

const ad = (CodiceAnnuncio: string) => ({ CodiceAnnuncio, AttivaByDefault: true });

test.each([{ data: { Success: 'false', DescrizioneErrore: 'Riprova' } }, { status: 500 }])(
  'a gift that was seen is hidden at once, even if the backend responds with %j',
  async (refusal) => {
    const { dispatch, getState, loyalties } = start({
      GetAssociazioneAnnuncioCliente: {
        data: { Success: true, Annunci: { JakalaAnnuncio: [ad('J2'), ad(AdCodes.gift)] } },
      },
      SetAssociazioneAnnuncioCliente: refusal,
    });
    const gift = () => getAdByCode(getState() as unknown as RootState, AdCodes.gift)?.activeByDefault;
    dispatch(getAdsStatusLoadingAction());
    expect(gift()).toBeUndefined();
    await advanceTimers();
    expect(gift()).toBe(true);

    dispatch(setAdStatusByCodeLoadingAction(AdCodes.gift));
    expect(loyalties().ads.map(({ activeByDefault }) => activeByDefault)).toEqual([true, false]);
    await advanceTimers();
    expect(gift()).toBe(false);
    expect(loyalties().adError).toBeTruthy();
  },
);

test('a logout cancels the pending start of the tours, and the next login loads everything', async () => {
  const { dispatch, sent } = start({ ...ssoInfo, ...contests() });
  for (const calls of [3, 6]) {
    dispatch(getJakalaSSOInfoLoadingAction());
    await jest.advanceTimersByTimeAsync(0);
    dispatch(doLogout());
    expect(sent).toHaveLength(calls);
  }
});
