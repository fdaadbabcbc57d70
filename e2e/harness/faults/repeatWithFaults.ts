import type { PlaywrightTestArgs, PlaywrightWorkerArgs, TestType } from '@playwright/test';
import type { Call } from './call';
import { faultNames } from './faults';
import { readRecordedWalks } from './recordedWalks';
import { annotate, type Run } from './run';

/** The sign-in's calls are the same in every walk, and other calls are the same after the same step. */
const keyOf = (file: string, { path, step }: Call) => (file === 'signIn.walk.ts' ? path : `${path} ${step}`);

/** Assigns each call to the shortest walk that makes it. */
const listRuns = () => {
  const tested = new Set<string>();
  const isNew = (key: string) => !tested.has(key) && tested.add(key);
  return readRecordedWalks()
    .toSorted((one, other) => one.calls.length - other.calls.length)
    .flatMap(({ file, title, calls }): Run[] => [
      { walk: title },
      ...calls
        .filter((call) => isNew(keyOf(file, call)))
        .flatMap((call) => faultNames.map((name) => ({ walk: title, fault: { call, name } }))),
    ]);
};

type Test = TestType<PlaywrightTestArgs, PlaywrightWorkerArgs>;

/** Defines a recorded walk once without faults, and once for each of its calls and each fault. */
export const repeatWithFaults = <Walk extends Test>(test: Walk) => {
  const runs = listRuns();
  const repeat = (title: string, steps: Parameters<Test>[2]) =>
    runs
      .filter(({ walk }) => walk === title)
      .forEach((run, index) => test(`${title} ${index}`, { annotation: annotate(run) }, steps));
  return Object.assign(repeat, test);
};
