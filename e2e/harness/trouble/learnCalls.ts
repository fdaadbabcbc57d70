import { followSteps, type Step } from '../followSteps';
import { settle } from '../settle';
import type { Stage } from '../stage';
import type { Walk } from '../walk';
import { type Call, describeCall } from './call';

const isLook = ({ verb }: Step) => verb.startsWith('see');
const isSignIn = ({ verb }: Step) => verb === 'open' || verb === 'signIn';

/** Walks in peace. A sign-in on the way to something else is left out, and so is what nobody waits for. */
export const learnCalls = async ({ app, backend, page }: Stage, { topic, steps }: Walk): Promise<Call[]> => {
  const begun: { name: string; isSignIn: boolean; callsBefore: number }[] = [];
  followSteps(app, {
    begin: async (step) => {
      if (isLook(step)) return;
      const callsBefore = (await backend.received()).length;
      const isOfSignIn = step.isPart ? begun.at(-1)!.isSignIn : isSignIn(step);
      begun.push({ name: step.name, isSignIn: isOfSignIn, callsBefore });
    },
    end: () => settle(page),
  });
  // That a walk fails is told by its first run that is looked at.
  await steps({ app, backend }).catch(() => {});

  const received = await backend.received();
  return received.flatMap(({ path }, index) => {
    const step = begun.findLast(({ callsBefore }) => callsBefore <= index)!;
    const isLeftOut = path === '/analytics' || (step.isSignIn && topic !== 'signIn');
    return isLeftOut ? [] : [describeCall(received, index, step.name)];
  });
};
