import { addStepHooks } from '../addStepHooks';
import { waitForIdle } from '../waitForIdle';
import type { LaunchedApp } from '../launchApp';
import { saveFailureScreenshot } from '../saveFailureScreenshot';
import type { Walk } from '../walk';
import { type Call, findCall, isSameCall } from './call';
import { findProblems } from './findProblems';
import { readModals } from './dismissModals';
import { isHarmless, prepareFault, type FaultName } from './faults';

/** In ms: long enough for all retries of a call. */
const LONGEST_STEP = 6000;

/** Shorter typed texts would match unrelated words in storage and logs. */
const SHORTEST_SECRET = 8;

export interface Run {
  walk: Walk;
  /** Undefined for a run without faults. */
  fault?: { with: Call; name: FaultName };
}

/** Whether the walk made the call, and how often the backend handled it again after its response was lost. */
const followCall = async ({ backend }: LaunchedApp, { with: call, name }: NonNullable<Run['fault']>) => {
  const received = await backend.received();
  const met = findCall(received, call);
  const isLost = name === 'a lost response' && met?.method === 'POST';
  return {
    wasCalled: met !== undefined,
    duplicateCount: isLost ? received.filter((other) => isSameCall(other, met)).length - call.times : 0,
  };
};

/** Runs the walk as far as the fault allows, then looks for problems. */
export const runWalkWithFault = async (stage: LaunchedApp, { walk, fault }: Run) => {
  const { app, backend, page } = stage;
  let lastStep = '';
  const typed: string[] = [];
  addStepHooks(app, {
    beforeStep: ({ name, method, args }) => {
      lastStep = name;
      if (method === 'type' && String(args[1]).length >= SHORTEST_SECRET) typed.push(String(args[1]));
    },
  });

  const mustPass = !fault || isHarmless(fault.name);
  if (!mustPass) page.setDefaultTimeout(LONGEST_STEP);
  const stopWaiting = fault && (await prepareFault(stage, fault.with, fault.name));
  const failure = await walk.steps({ app, backend }).then(
    () => [],
    (error) => [`the walk fails: ${error}`.split('\n')[0]],
  );
  await waitForIdle(page);
  await stopWaiting?.();
  const outcome = fault ? await followCall(stage, fault) : { wasCalled: true, duplicateCount: 0 };

  const modals = await readModals(page).catch(() => []);
  // With most faults, the walk itself may fail: only the problems on the page count.
  const left = await findProblems(stage, typed).catch((error) => [
    `nothing to look at: ${error}`.split('\n')[0],
  ]);
  const found = [...new Set([...(mustPass ? failure : []), ...left])];
  const name = [walk.name, fault?.with.name, fault?.with.step, fault?.name].filter(Boolean).join(' ');
  const picture = found.length > 0 ? await saveFailureScreenshot(page, name) : undefined;
  return { ...outcome, lastStep, found, modals, picture };
};
