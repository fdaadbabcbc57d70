import type { AppPage } from './appPage';

export interface Step {
  verb: string;
  given: unknown[];
  /** As in "press Continua". */
  name: string;
  /** The verb is one of those that another one is made of. */
  isPart: boolean;
}

interface Follower {
  begin?: (step: Step) => Promise<void> | void;
  /** Not told of a step that is made of others. */
  end?: (step: Step) => Promise<void> | void;
}

type Verb = (...given: unknown[]) => Promise<unknown>;

const nameStep = (verb: string, subject: unknown) =>
  subject instanceof RegExp || typeof subject === 'string' ? `${verb} ${subject}` : verb;

/** Tells of each thing that a walk does with the app. */
export const followSteps = (app: AppPage, { begin, end }: Follower) => {
  let depth = 0;
  let ended = 0;

  const follow =
    (verb: string, act: Verb): Verb =>
    async (...given) => {
      const step = { verb, given, name: nameStep(verb, given[0]), isPart: depth > 0 };
      const before = ended;
      await begin?.(step);
      depth += 1;
      try {
        return await act(...given);
      } finally {
        depth -= 1;
        if (ended === before) {
          ended += 1;
          await end?.(step);
        }
      }
    };

  const verbs = Object.entries(app).filter(([, member]) => typeof member === 'function');
  Object.assign(app, Object.fromEntries(verbs.map(([verb, act]) => [verb, follow(verb, act as Verb)])));
};
