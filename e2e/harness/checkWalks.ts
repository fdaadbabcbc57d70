import { atOnce } from './atOnce';
import { runWalk } from './runWalk';
import type { Ground } from './stage';
import type { Walk } from './walk';

const AT_ONCE = 4;

export const checkWalks = async (ground: Ground, walks: Walk[]) => {
  let failed = 0;
  await atOnce(AT_ONCE, walks, async (walk) => {
    const start = Date.now();
    const failure = await runWalk(ground, walk);
    const seconds = ((Date.now() - start) / 1000).toFixed(1);
    console.log(`${failure ? '✗' : '✓'} ${walk.name} (${seconds} s)${failure ? `\n${failure}\n` : ''}`);
    if (failure) failed += 1;
  });
  console.log(`${walks.length - failed} passed, ${failed} failed`);
  return failed === 0;
};
