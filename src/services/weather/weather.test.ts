import { runFeature } from '@/access/testing';
import { type MockResponses, getPayload } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { getWeatherLocationsLoading, NEW_PLACE, setWeatherLocationLoading } from './actions';
import { weatherReducer } from './reducer';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const { screens } = mockNavigator({ top: 'AlertWeather' });
  const app = runFeature(responses, { weather: weatherReducer }, actionWatcher);
  const names = () => app.getState().weather.locations?.map(({ name }) => name);
  return { ...app, screens, names };
};

const listOf = (...names: string[]) => ({
  data: { ZoneList: names.map((NomeZona, index) => ({ IdZona: String(index + 1), NomeZona })) },
});

const add = () => setWeatherLocationLoading(NEW_PLACE, 'Milano', 45.46, 9.19);
const remove = () => setWeatherLocationLoading('7', 'Milano');
const removed = { name: 'Success', params: { title: 'Luogo eliminato' } };
const failed = { name: 'Error', params: {} };

test.each([
  ['an addition', add, { data: { IdZona: '7', Success: false } }, []],
  ['an addition that stores nothing', add, { data: { IdZona: '0' } }, [failed]],
  ['an addition without a response', add, { data: '' }, [failed]],
  ['a removal', remove, { data: {} }, [removed]],
  ['a removal that is rejected', remove, { data: { Success: false } }, [failed]],
  ['a removal without a response', remove, { data: '' }, []],
  ['a removal with a web page as response', remove, { data: '<h1>' }, [failed]],
  ['a removal that fails', remove, { status: 500 }, [failed]],
])('%s shows its result, and the list is reloaded', async (_, change, response, told) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { dispatch, screens, names } = start({ SetZona: response, GetZone: listOf('Roma') });
  dispatch(change());
  await advanceTimers();
  expect(screens.slice(1)).toEqual(told);
  expect(names()).toEqual(['Roma']);
});

test('a place is removed by its number, without a position', async () => {
  const { dispatch, sent } = start({ SetZona: { data: {} } });
  dispatch(remove());
  await advanceTimers();
  expect(getPayload(sent[0])).toMatchObject({ IdZona: '7', NomeZona: 'Milano' });
  expect(getPayload(sent[0])).not.toHaveProperty('Latitude');
});

test('a pending list is replaced by the next one, which stays until another has loaded, even without places', async () => {
  const responses = [new Promise<object>(() => {}), listOf('Roma'), { data: '' }, { data: {} }];
  const { dispatch, names } = start({ GetZone: () => responses.shift()! });
  for (const known of [undefined, ['Roma'], ['Roma'], []]) {
    dispatch(getWeatherLocationsLoading());
    await advanceTimers();
    expect(names()).toEqual(known);
  }
});
