import { addStepHooks, type Step } from '../addStepHooks';
import { waitForIdle } from '../waitForIdle';
import type { LaunchedApp } from '../launchApp';
import type { Walk } from '../walk';
import { type Call, describeCall } from './call';

const isLook = ({ method }: Step) => method.startsWith('see');
const isSignIn = ({ method }: Step) => method === 'open' || method === 'signIn';

/**
 * Runs the walk without faults and returns its backend calls, but for analytics. The sign-in's calls count
 * only in the walks of `signIn`.
 */
export const recordCalls = async (
  { app, backend, page }: LaunchedApp,
  { topic, steps }: Walk,
): Promise<Call[]> => {
  const begun: { name: string; isSignIn: boolean; callsBefore: number }[] = [];
  addStepHooks(app, {
    beforeStep: async (step) => {
      if (isLook(step)) return;
      const callsBefore = (await backend.received()).length;
      const isOfSignIn = step.isNested ? begun.at(-1)!.isSignIn : isSignIn(step);
      begun.push({ name: step.name, isSignIn: isOfSignIn, callsBefore });
    },
    afterStep: () => waitForIdle(page),
  });
  // A later run without faults reports the failure.
  await steps({ app, backend }).catch(() => {});

  const received = await backend.received();
  return received.flatMap(({ path }, index) => {
    const step = begun.findLast(({ callsBefore }) => callsBefore <= index)!;
    const isLeftOut = path === '/analytics' || (step.isSignIn && topic !== 'signIn');
    return isLeftOut ? [] : [describeCall(received, index, step.name)];
  });
};
