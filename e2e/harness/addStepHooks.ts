import type { AppPage } from './appPage';

export interface Step {
  method: string;
  args: unknown[];
  /** As in "press Continua". */
  name: string;
  /** The verb is one of those that another one is made of. */
  isNested: boolean;
}

interface StepHooks {
  beforeStep?: (step: Step) => Promise<void> | void;
  /** Not told of a step that is made of others. */
  afterStep?: (step: Step) => Promise<void> | void;
}

type Verb = (...args: unknown[]) => Promise<unknown>;

const nameStep = (method: string, subject: unknown) =>
  subject instanceof RegExp || typeof subject === 'string' ? `${method} ${subject}` : method;

/** Tells of each thing that a walk does with the app. */
export const addStepHooks = (app: AppPage, { beforeStep, afterStep }: StepHooks) => {
  let depth = 0;
  let ended = 0;

  const follow =
    (method: string, act: Verb): Verb =>
    async (...args) => {
      const step = { method, args, name: nameStep(method, args[0]), isNested: depth > 0 };
      const before = ended;
      await beforeStep?.(step);
      depth += 1;
      try {
        return await act(...args);
      } finally {
        depth -= 1;
        if (ended === before) {
          ended += 1;
          await afterStep?.(step);
        }
      }
    };

  const verbs = Object.entries(app).filter(([, member]) => typeof member === 'function');
  Object.assign(app, Object.fromEntries(verbs.map(([method, act]) => [method, follow(method, act as Verb)])));
};
