import { availableParallelism } from 'node:os';
import { mapConcurrently } from '../mapConcurrently';
import { type TestEnvironment, launchApp, createBrowserContext, type LaunchedApp } from '../launchApp';
import type { Walk } from '../walk';
import type { Call } from './call';
import { recordCalls } from './recordCalls';
import { report } from './report';
import { faultNames } from './faults';
import { type Run, runWalkWithFault } from './runWalkWithFault';

/** More runs than cores, because a run mostly waits. */
const CONCURRENCY = Math.ceil(availableParallelism() * 1.5);

interface Made {
  walk: Walk;
  call: Call;
}

/** The sign-in's calls are the same in every walk, and other calls are the same after the same step. */
const keyOf = ({ walk, call }: Made) => (walk.topic === 'signIn' ? call.path : `${call.path} ${call.step}`);

const isFirst = (one: Made, index: number, all: Made[]) =>
  all.findIndex((other) => keyOf(other) === keyOf(one)) === index;

const openWindows = async ({ browser }: TestEnvironment) => {
  const windows = await Promise.all(Array.from({ length: CONCURRENCY }, () => createBrowserContext(browser)));
  // The browser closes a context's window with its last page, so each keeps one open.
  await Promise.all(windows.map((browserContext) => browserContext.newPage()));
  return windows;
};

/** Runs a walk for each backend call and fault, and reports the problems afterwards. */
export const runWalksWithFaults = async (ground: TestEnvironment, walks: Walk[]) => {
  const windows = await openWindows(ground);

  const onStage = async <Result>(act: (stage: LaunchedApp) => Promise<Result>) => {
    const browserContext = windows.pop()!;
    const stage = await launchApp(ground, { window: browserContext });
    const result = await act(stage);
    await stage.close();
    windows.push(browserContext);
    return result;
  };

  const made = await mapConcurrently(CONCURRENCY, walks, async (walk) => {
    const calls = await onStage((stage) => recordCalls(stage, walk));
    return calls.map((call) => ({ walk, call }));
  });
  // Tests each call in the shortest walk that makes it.
  const callsToTest = made
    .toSorted((one, other) => one.length - other.length)
    .flat()
    .filter(isFirst);
  const runs: Run[] = [
    ...walks.map((walk) => ({ walk })),
    ...callsToTest.flatMap(({ walk, call }) =>
      faultNames.map((name) => ({ walk, fault: { with: call, name } })),
    ),
  ];
  return report(
    await mapConcurrently(CONCURRENCY, runs, async (run) => ({
      ...run,
      ...(await onStage((stage) => runWalkWithFault(stage, run))),
    })),
  );
};
