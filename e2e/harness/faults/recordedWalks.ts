/*
 * Reads the report of an earlier recording and returns each walk with the backend calls attached
 * to it, so that recording must have run first.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { JSONReport } from '@playwright/test/reporter';
import type { Call } from './call';

/** Written by `calls.config.ts`. */
export const CALLS_REPORT = path.resolve('node_modules/.cache/walks/calls.json');

export interface RecordedWalk {
  file: string;
  title: string;
  calls: Call[];
}

export const readRecordedWalks = (): RecordedWalk[] => {
  const { suites }: JSONReport = JSON.parse(readFileSync(CALLS_REPORT, 'utf8'));
  return suites.flatMap(({ specs }) =>
    specs.map(({ file, title, tests }) => {
      const recorded = tests[0].results[0].attachments.find(({ name }) => name === 'calls');
      // The report holds attachments in base64. A walk without recorded calls makes this throw.
      return { file, title, calls: JSON.parse(Buffer.from(recorded!.body!, 'base64').toString()) };
    }),
  );
};
