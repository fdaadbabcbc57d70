import { test } from '@playwright/test';
import type { AppPage } from './appPage';

export interface Step {
  method: string;
  args: unknown[];
  /** For example "press Continua". */
  name: string;
  /** Whether another step called this one. */
  isNested: boolean;
}

export interface StepHooks {
  beforeStep?: (step: Step) => Promise<void> | void;
  /** Runs only for steps that call no others. */
  afterStep?: (step: Step) => Promise<void> | void;
}

type Verb = (...args: unknown[]) => Promise<unknown>;

const nameStep = (method: string, subject: unknown) =>
  subject instanceof RegExp || typeof subject === 'string' ? `${method} ${subject}` : method;

/** Lists each call of `app` as a step in the reports, and runs hooks before and after it. */
export const addSteps = (app: AppPage, { beforeStep, afterStep }: StepHooks) => {
  let depth = 0;
  let ended = 0;

  const toStep =
    (method: string, act: Verb): Verb =>
    (...args) => {
      const step = { method, args, name: nameStep(method, args[0]), isNested: depth > 0 };
      const run = async () => {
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
      return test.step(step.name, run);
    };

  const verbs = Object.entries(app).filter(([, member]) => typeof member === 'function');
  Object.assign(app, Object.fromEntries(verbs.map(([method, act]) => [method, toStep(method, act as Verb)])));
};
