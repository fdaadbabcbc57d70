import type { Observer } from '../observer';
import { waitForIdle } from '../waitForIdle';
import { findCall, isSameCall } from './call';
import { readModals } from './dismissModals';
import { isHarmless, prepareFault } from './faults';
import { findProblems } from './findProblems';
import { type Outcome, readRun } from './run';

/** In ms, after the faulty call: long enough for all its retries. */
const LONGEST_STEP = 6000;

/** Shorter typed texts would match unrelated words in storage and logs. */
const SHORTEST_SECRET = 8;

/** Lets one backend call of the walk fail, then looks for problems on the page. */
export const runWithFault: Observer = async (launched, testInfo) => {
  const { page, backend } = launched;
  const { fault } = readRun(testInfo.annotations);
  const mustPass = !fault || isHarmless(fault.name);
  const typed: string[] = [];
  let lastStep = '';
  let isBegun = false;

  const stopWaiting = fault && (await prepareFault(launched, fault.call, fault.name));

  /** Whether the walk made the call, and how often the backend handled it again after its response was lost. */
  const followCall = async () => {
    if (!fault) return { wasCalled: true, duplicateCount: 0 };
    const received = await backend.received();
    const met = findCall(received, fault.call);
    const isLost = fault.name === 'a lost response' && met?.method === 'POST';
    return {
      wasCalled: met !== undefined,
      duplicateCount: isLost
        ? received.filter((other) => isSameCall(other, met)).length - fault.call.times
        : 0,
    };
  };

  return {
    beforeStep: ({ name, method, args }) => {
      // Until then, a busy machine may take longer.
      if (isBegun && !mustPass) page.setDefaultTimeout(LONGEST_STEP);
      isBegun ||= name === fault?.call.step;
      lastStep = name;
      if (method === 'type' && String(args[1]).length >= SHORTEST_SECRET) typed.push(String(args[1]));
    },
    end: async () => {
      const [failure] = testInfo.errors;
      await waitForIdle(page);
      await stopWaiting?.();
      const outcome: Outcome = {
        ...(await followCall()),
        lastStep,
        modals: await readModals(page).catch(() => []),
        problems: await findProblems(launched, typed).catch((error) => [
          `nothing to look at: ${error}`.split('\n')[0],
        ]),
      };
      // With most faults, the walk itself may fail: only the problems on the page count.
      if (failure && mustPass) outcome.problems.unshift(`the walk fails: ${failure.message}`.split('\n')[0]);
      if (outcome.problems.length > 0) {
        outcome.picture = testInfo.outputPath('problem.png');
        await page.screenshot({ path: outcome.picture }).catch(() => {});
      }
      await testInfo.attach('outcome', { body: JSON.stringify(outcome), contentType: 'application/json' });
      // Otherwise, Playwright would restart the browser. `FaultReporter` decides about the outcome.
      if (failure) testInfo.fail();
    },
  };
};
