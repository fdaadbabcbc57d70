/*
 * Runs walks on all device presets, and turns the pictures into numbered contact sheets, one
 * folder per walk. For each walk, the series of all devices are captured first, then merged into
 * rows by step index, thinned out, cut into sheets and rendered one after another. A failed walk
 * still gets its sheets; the failure is printed and makes the final result false.
 */
import { mkdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import { devicePresets } from '../appPage';
import { mapConcurrently } from '../mapConcurrently';
import { fileName } from '../fileName';
import type { TestEnvironment } from '../launchApp';
import type { Walk } from '../walk';
import { renderContactSheet, type Row } from './renderContactSheet';
import { type StepScreenshot, captureSteps } from './captureSteps';

const PICTURES = path.resolve(__dirname, '../../pictures');
/**
 * Counts walks, not apps: each walk launches one app per device preset at the same time.
 */
const CONCURRENCY = 3;
const STEPS_OF_A_SHEET = 4;

/**
 * Two missing pictures count as alike, a missing and a present one don't. So the first step is
 * kept, and so is the step at which one device drops out.
 */
const looksLike = (picture?: Buffer, other?: Buffer) =>
  picture && other ? picture.equals(other) : picture === other;

/** Leaves out steps that changed nothing visible. */
const layOut = (series: StepScreenshot[][]): Row[] => {
  // The longest series names the rows, as a device whose walk failed early lacks the later steps.
  const [longest] = series.toSorted((one, other) => other.length - one.length);
  // `rows` is the list before filtering, so each step is compared with the one right before it,
  // even if that one is left out.
  return longest
    .map(({ step }, index) => ({ step, pictures: series.map((photos) => photos[index]?.picture) }))
    .filter(
      ({ pictures }, index, rows) =>
        !pictures.every((picture, look) => looksLike(picture, rows[index - 1]?.pictures[look])),
    );
};

/**
 * The last part may be shorter: 9 rows cut by 4 give parts of 4, 4 and 1. No rows give no parts.
 */
const cut = <Item>(items: Item[], length: number) =>
  Array.from({ length: Math.ceil(items.length / length) }, (_, part) =>
    items.slice(part * length, (part + 1) * length),
  );

/** Saves contact sheets with each step on a phone, on a small phone with large fonts, and on a tablet. */
export const screenshotWalks = async (ground: TestEnvironment, walks: Walk[]) => {
  let failed = 0;

  await mapConcurrently(CONCURRENCY, walks, async (walk) => {
    const series = await Promise.all(
      Object.values(devicePresets).map((look) => captureSteps(ground, walk, look)),
    );
    // `series` has the order of `devicePresets`, so the index pairs a device's name with its
    // result.
    const failures = Object.keys(devicePresets).flatMap((look, index) =>
      series[index].failure ? [`${look}: ${series[index].failure}`] : [],
    );
    failed += failures.length;
    console.log([`${failures.length > 0 ? '✗' : '✓'} ${walk.name}`, ...failures].join('\n'));

    const sheets = cut(layOut(series.map(({ photos }) => photos)), STEPS_OF_A_SHEET);
    const folder = path.join(PICTURES, fileName(walk.name));
    // Without this, a run with fewer sheets would leave the higher numbers of an earlier run in
    // place.
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    for (const [index, rows] of sheets.entries()) {
      const file = path.join(folder, `${index + 1}.png`);
      await renderContactSheet(ground.browser, rows, file);
      console.log(`  ${path.relative(process.cwd(), file)}`);
    }
  });
  return failed === 0;
};
