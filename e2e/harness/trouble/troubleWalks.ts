import { availableParallelism } from 'node:os';
import { atOnce } from '../atOnce';
import { type Ground, openStage, openWindow, type Stage } from '../stage';
import type { Walk } from '../walk';
import type { Call } from './call';
import { learnCalls } from './learnCalls';
import { report } from './report';
import { troubleNames } from './troubles';
import { type Run, walkInTrouble } from './walkInTrouble';

/** A run mostly waits. */
const AT_ONCE = Math.ceil(availableParallelism() * 1.5);

interface Made {
  walk: Walk;
  call: Call;
}

/** A sign-in's calls are the same in every walk, others are so after the same step. */
const keyOf = ({ walk, call }: Made) => (walk.topic === 'signIn' ? call.path : `${call.path} ${call.step}`);

const isFirst = (one: Made, index: number, all: Made[]) =>
  all.findIndex((other) => keyOf(other) === keyOf(one)) === index;

const openWindows = async ({ browser }: Ground) => {
  const windows = await Promise.all(Array.from({ length: AT_ONCE }, () => openWindow(browser)));
  // A window lasts as long as it has a page.
  await Promise.all(windows.map((window) => window.newPage()));
  return windows;
};

/** Walks once for each call and each trouble with it, and reports what is wrong afterwards. */
export const troubleWalks = async (ground: Ground, walks: Walk[]) => {
  const windows = await openWindows(ground);

  const onStage = async <Result>(act: (stage: Stage) => Promise<Result>) => {
    const window = windows.pop()!;
    const stage = await openStage(ground, { window });
    const result = await act(stage);
    await stage.close();
    windows.push(window);
    return result;
  };

  const made = await atOnce(AT_ONCE, walks, async (walk) => {
    const calls = await onStage((stage) => learnCalls(stage, walk));
    return calls.map((call) => ({ walk, call }));
  });
  // The shortest walk that makes a call will do.
  const troubled = made
    .toSorted((one, other) => one.length - other.length)
    .flat()
    .filter(isFirst);
  const runs: Run[] = [
    ...walks.map((walk) => ({ walk })),
    ...troubled.flatMap(({ walk, call }) =>
      troubleNames.map((name) => ({ walk, trouble: { with: call, name } })),
    ),
  ];
  return report(
    await atOnce(AT_ONCE, runs, async (run) => ({
      ...run,
      ...(await onStage((stage) => walkInTrouble(stage, run))),
    })),
  );
};
