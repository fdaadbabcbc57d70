import { isHarmless } from './faults';
import type { Run } from './runWalkWithFault';

interface RunResult extends Run {
  lastStep: string;
  wasCalled: boolean;
  duplicateCount: number;
  found: string[];
  /** Texts of the modals that are open at the end. */
  modals: string[];
  picture?: string;
}

const describe = ({ fault }: Run) => (fault ? `${fault.with.name} after "${fault.with.step}"` : 'every call');

/** Other modals, such as tours, may open in one run and not in another. */
const ERROR = /errore|storto|possibile/i;

const withErrorModals = ({ found, modals }: RunResult) => [
  ...found,
  ...modals.filter((text) => ERROR.test(text)).map((text) => `an error modal: ${text.replace(/\s+/g, ' ')}`),
];

/**
 * Prints one line per problem and call, with all faults that cause it. A problem that also occurs without
 * faults is printed only for that run.
 */
export const report = (endings: RunResult[]) => {
  const withoutFault = new Map(
    endings.filter(({ fault }) => !fault).map((ending) => [ending.walk, withErrorModals(ending)]),
  );
  const lines = new Map<string, { faults: string[]; rest: string }>();
  for (const ending of endings) {
    const { walk, fault, lastStep, picture } = ending;
    const known = fault ? withoutFault.get(walk) : [];
    const found = isHarmless(fault?.name) ? withErrorModals(ending) : ending.found;
    for (const what of found.filter((one) => !known?.includes(one))) {
      const place = `${what} | ${walk.name} | ${describe(ending)}`;
      const line = lines.get(place) ?? {
        faults: [],
        rest: `until "${lastStep}" | ${picture ?? 'no picture'}`,
      };
      line.faults.push(fault?.name ?? 'no fault');
      lines.set(place, line);
    }
  }
  lines.forEach(({ faults, rest }, place) => console.log(`✗ ${place}: ${faults.join(', ')} | ${rest}`));

  for (const ending of endings.filter(({ duplicateCount }) => duplicateCount > 0))
    console.log(
      `· handled ${ending.duplicateCount + 1} times, for the first response was lost | ${describe(ending)} | until "${ending.lastStep}"`,
    );

  const missed = endings.filter(({ wasCalled }) => !wasCalled).length;
  console.log(
    `${endings.length} runs, ${missed} of them without the call in question, ${lines.size} findings`,
  );
  return lines.size === 0;
};
