import { delay } from 'typed-redux-saga';
import { onInTurn } from './take';
import { runWorkers, settle } from './testing';

const ask = (place: string) => ({ type: 'ASK', place });

test('of what is asked while a run lasts, the last follows it, once, though the first fails', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const asked: string[] = [];
  const { dispatch } = runWorkers(
    () => 0,
    function* () {
      yield onInTurn('ASK', function* ({ place }: ReturnType<typeof ask>) {
        asked.push(place);
        yield* delay(100);
        if (place === 'Milano') throw new Error('refused');
      });
    },
  );
  ['Milano', 'Roma', 'Verona'].forEach((place) => dispatch(ask(place)));
  await settle();
  expect(asked).toEqual(['Milano', 'Verona']);
  dispatch(ask('Napoli'));
  expect(asked).toHaveLength(3);
});
