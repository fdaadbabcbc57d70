import { delay } from 'typed-redux-saga';
import { onEveryQueued, onLatestQueued } from './takeActions';
import { runWorkers, advanceTimers } from './testing';

const ask = (place: string) => ({ type: 'ASK', place });

test.each([
  ['only the last is handled', onLatestQueued, ['Milano', 'Verona']],
  ['each is handled in order', onEveryQueued, ['Milano', 'Roma', 'Verona']],
])(
  'of the actions dispatched while a worker runs, %s, even if the first run fails',
  async (_, take, expected) => {
    jest.useFakeTimers();
    jest.spyOn(console, 'warn').mockImplementation();
    const asked: string[] = [];
    const { dispatch } = runWorkers(
      () => 0,
      function* () {
        yield take('ASK', function* ({ place }: ReturnType<typeof ask>) {
          asked.push(place);
          yield* delay(100);
          if (place === 'Milano') throw new Error('refused');
        });
      },
    );
    ['Milano', 'Roma', 'Verona'].forEach((place) => dispatch(ask(place)));
    expect(asked).toEqual(['Milano']);
    await advanceTimers();
    expect(asked).toEqual(expected);
    dispatch(ask('Napoli'));
    expect(asked).toEqual([...expected, 'Napoli']);
  },
);
