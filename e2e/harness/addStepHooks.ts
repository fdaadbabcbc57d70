import type { AppPage } from './appPage';

export interface Step {
  method: string;
  args: unknown[];
  /** For example "press Continua". */
  name: string;
  /** Whether another step called this one. */
  isNested: boolean;
}

interface StepHooks {
  beforeStep?: (step: Step) => Promise<void> | void;
  /** Runs only for steps that call no others. */
  afterStep?: (step: Step) => Promise<void> | void;
}

type Verb = (...args: unknown[]) => Promise<unknown>;

const nameStep = (method: string, subject: unknown) =>
  subject instanceof RegExp || typeof subject === 'string' ? `${method} ${subject}` : method;

/** Adds hooks that run before and after each step of a walk. */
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
