/*
 * Collects the outcome that each run attaches, and evaluates them together when all runs have
 * ended. Runs without a fault serve as the baseline: what they already show isn't blamed on a
 * fault. The remaining problems are grouped by problem, walk and call, and a single one fails the
 * whole run.
 */
import path from 'node:path';
import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter';
import { isHarmless } from './faults';
import { type Outcome, readRun, type Run } from './run';

type Ending = Run & Outcome;

const describe = ({ fault }: Run) => (fault ? `${fault.call.name} after "${fault.call.step}"` : 'every call');

/** Other modals, such as tours, may open in one run and not in another. */
const ERROR = /errore|storto|possibile/i;

const withErrorModals = ({ problems, modals }: Outcome) => [
  ...problems,
  ...modals.filter((text) => ERROR.test(text)).map((text) => `an error modal: ${text.replace(/\s+/g, ' ')}`),
];

/**
 * Prints one line per problem and call, with all faults that cause it. A problem that also occurs without
 * faults is printed only for that run.
 */
export default class FaultReporter implements Reporter {
  private endings: Ending[] = [];

  onTestEnd({ annotations }: TestCase, { attachments }: TestResult) {
    const outcome = attachments.find(({ name }) => name === 'outcome')?.body;
    // Runs without an attached outcome are left out, also from the totals.
    if (outcome) this.endings.push({ ...readRun(annotations), ...JSON.parse(outcome.toString()) });
  }

  async onEnd() {
    // Built only at the end, because a run with a fault may end before the run that it is compared
    // with.
    const withoutFault = new Map(
      this.endings.filter(({ fault }) => !fault).map((ending) => [ending.walk, withErrorModals(ending)]),
    );
    const lines = new Map<string, { faults: string[]; rest: string }>();
    for (const ending of this.endings) {
      const { walk, fault, lastStep, picture } = ending;
      const known = fault ? withoutFault.get(walk) : [];
      // An error modal is a proper answer to a real fault, so it counts only where the response
      // still means the same.
      const found = isHarmless(fault?.name) ? withErrorModals(ending) : ending.problems;
      for (const problem of found.filter((one) => !known?.includes(one))) {
        const place = `${problem} | ${walk} | ${describe(ending)}`;
        const shown = picture ? path.relative(process.cwd(), picture) : 'no picture';
        // If "status 500" and "no connection" cause the same problem at the same call, they share
        // one line, which shows the last step and picture of the first.
        const line = lines.get(place) ?? { faults: [], rest: `until "${lastStep}" | ${shown}` };
        line.faults.push(fault?.name ?? 'no fault');
        lines.set(place, line);
      }
    }
    lines.forEach(({ faults, rest }, place) => console.log(`✗ ${place}: ${faults.join(', ')} | ${rest}`));

    // Repeated handling is printed for information, and doesn't fail the run.
    for (const ending of this.endings.filter(({ duplicateCount }) => duplicateCount > 0))
      console.log(
        `· handled ${ending.duplicateCount + 1} times, for the first response was lost | ${describe(ending)} | until "${ending.lastStep}"`,
      );

    const missed = this.endings.filter(({ wasCalled }) => !wasCalled).length;
    console.log(
      `${this.endings.length} runs, ${missed} of them without the call in question, ${lines.size} findings`,
    );
    if (lines.size > 0) return { status: 'failed' } as const;
  }
}
