import type { TestDetailsAnnotation } from '@playwright/test';
import type { Call } from './call';
import type { FaultName } from './faults';

/** A repetition of a walk. */
export interface Run {
  walk: string;
  /** Undefined for a run without faults. */
  fault?: { call: Call; name: FaultName };
}

export interface Outcome {
  wasCalled: boolean;
  /** How often the backend handled the call again after its response was lost. */
  duplicateCount: number;
  lastStep: string;
  /** Texts of the modals that are open at the end. */
  modals: string[];
  problems: string[];
  /** Path of a screenshot, if there are problems. */
  picture?: string;
}

const TYPE = 'run';

/** Each test carries its run as an annotation. */
export const annotate = (run: Run) => ({ type: TYPE, description: JSON.stringify(run) });

export const readRun = (annotations: TestDetailsAnnotation[]): Run =>
  JSON.parse(annotations.find(({ type }) => type === TYPE)!.description!);
