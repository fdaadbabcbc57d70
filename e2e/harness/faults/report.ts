import type { Run } from './runWalkWithFault';

interface RunResult extends Run {
  lastStep: string;
  wasCalled: boolean;
  duplicateCount: number;
  found: string[];
  picture?: string;
}

const describe = ({ trouble }: Run) =>
  trouble ? `${trouble.with.name} after "${trouble.with.step}"` : 'every call';

/**
 * Prints one line per problem and call, with all faults that cause it. A problem that also occurs without
 * faults is printed only for that run.
 */
export const report = (endings: RunResult[]) => {
  const inPeace = new Map(endings.filter(({ trouble }) => !trouble).map(({ walk, found }) => [walk, found]));
  const lines = new Map<string, { troubles: string[]; rest: string }>();
  for (const ending of endings) {
    const { walk, trouble, lastStep, picture } = ending;
    const known = trouble ? inPeace.get(walk) : [];
    for (const what of ending.found.filter((one) => !known?.includes(one))) {
      const place = `${what} | ${walk.name} | ${describe(ending)}`;
      const line = lines.get(place) ?? { troubles: [], rest: `until "${lastStep}" | ${picture}` };
      line.troubles.push(trouble?.name ?? 'no trouble');
      lines.set(place, line);
    }
  }
  lines.forEach(({ troubles, rest }, place) => console.log(`✗ ${place}: ${troubles.join(', ')} | ${rest}`));

  for (const ending of endings.filter(({ duplicateCount }) => duplicateCount > 0))
    console.log(
      `· handled ${ending.duplicateCount + 1} times, for the first answer was lost | ${describe(ending)} | until "${ending.lastStep}"`,
    );

  const missed = endings.filter(({ wasCalled }) => !wasCalled).length;
  console.log(
    `${endings.length} runs, ${missed} of them without the call in question, ${lines.size} findings`,
  );
  return lines.size === 0;
};
