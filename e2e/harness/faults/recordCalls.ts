/*
 * Notes before each step how many calls the backend has received, and uses these counts at the end
 * to assign each call to a step. Waiting for the page to become idle after a step keeps its calls
 * from being counted for the next one.
 */
import path from 'node:path';
import type { Observer } from '../observer';
import type { Step } from '../steps';
import { waitForIdle } from '../waitForIdle';
import { describeCall } from './call';

const isLook = ({ method }: Step) => method.startsWith('see');
const isSignIn = ({ method }: Step) => method === 'open' || method === 'signIn';

/**
 * Attaches the walk's backend calls, but for analytics. The sign-in's calls count only in the walks of `signIn`.
 */
export const recordCalls: Observer = async ({ backend, page }, testInfo) => {
  const isSignInWalk = path.basename(testInfo.file) === 'signIn.walk.ts';
  const begun: { name: string; isSignIn: boolean; callsBefore: number }[] = [];
  return {
    beforeStep: async (step) => {
      // Calls that arrive during a look belong to the step before it.
      if (isLook(step)) return;
      const callsBefore = (await backend.received()).length;
      // A nested step, such as a `press` within `signIn`, takes this over from the step noted
      // before it.
      const isOfSignIn = step.isNested ? begun.at(-1)!.isSignIn : isSignIn(step);
      begun.push({ name: step.name, isSignIn: isOfSignIn, callsBefore });
    },
    afterStep: () => waitForIdle(page),
    end: async () => {
      const received = await backend.received();
      const calls = received.flatMap((call, index) => {
        // With counts of 0, 3 and 5, the calls at indexes 3 and 4 belong to the second step.
        const step = begun.findLast(({ callsBefore }) => callsBefore <= index)!;
        const isLeftOut = call.path === '/analytics' || (step.isSignIn && !isSignInWalk);
        return isLeftOut ? [] : [describeCall(received, index, step.name)];
      });
      await testInfo.attach('calls', { body: JSON.stringify(calls), contentType: 'application/json' });
      // A later run without faults reports the failure.
      if (testInfo.errors.length > 0) testInfo.fail();
    },
  };
};
