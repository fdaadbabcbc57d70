/*
 * Runs walks concurrently in one shared environment, prints a result for each as it ends, and
 * resolves to whether none failed.
 */
import { availableParallelism } from 'node:os';
import { mapConcurrently } from './mapConcurrently';
import { runWalk } from './runWalk';
import type { TestEnvironment } from './launchApp';
import type { Walk } from './walk';

/** Each walk needs a second processor for its browser. */
const CONCURRENCY = Math.min(4, Math.ceil(availableParallelism() / 2));

export const checkWalks = async (ground: TestEnvironment, walks: Walk[]) => {
  let failed = 0;
  await mapConcurrently(CONCURRENCY, walks, async (walk) => {
    const start = Date.now();
    // A failure comes back as a value, so one failed walk doesn't stop the others.
    const failure = await runWalk(ground, walk);
    const seconds = ((Date.now() - start) / 1000).toFixed(1);
    console.log(`${failure ? '✗' : '✓'} ${walk.name} (${seconds} s)${failure ? `\n${failure}\n` : ''}`);
    if (failure) failed += 1;
  });
  console.log(`${walks.length - failed} passed, ${failed} failed`);
  // An empty list of walks counts as passed.
  return failed === 0;
};
