import type { Request } from '@playwright/test';
import type { Fault } from '../../../dev/backend/interceptor';
import { waitForIdle } from '../waitForIdle';
import type { LaunchedApp } from '../observer';
import type { Call } from './call';

/** Read requests are attempted up to three times. */
const EACH_ATTEMPT = 3;

const faults = {
  'a slow response': { delayMs: 3000 },
  'status 500': { status: 500, times: EACH_ATTEMPT },
  'status 401': { status: 401 },
  'no connection': { drop: true, times: EACH_ATTEMPT },
  'a lost response': { dropResponse: true },
  'an empty response': { text: '' },
  'a web page': { text: '<!doctype html><title>Manutenzione</title><h1>Torniamo subito</h1>' },
  null: { body: null },
  'a list for a record': { swapShape: true },
  'additional fields': { addFields: true },
  'a restart': { delayMs: 1000 },
} satisfies Record<string, Omit<Fault, 'path'>>;

export type FaultName = keyof typeof faults;

export const faultNames = Object.keys(faults) as FaultName[];

/** The response means the same, so the walk must pass. */
export const isHarmless = (fault?: FaultName) => fault === 'additional fields';

/** Reloads the page while the call is pending. Returns a function that stops waiting for the call. */
const restartDuring = ({ page }: LaunchedApp, { path, earlier }: Call) => {
  const pattern = new RegExp(path);
  let left = earlier;
  let restart: Promise<unknown> | undefined;
  const restartOnce = async () => {
    await page.waitForTimeout(300);
    await page.reload();
    await waitForIdle(page);
  };
  const listen = (request: Request) => {
    if (pattern.test(new URL(request.url()).pathname) && left-- === 0)
      restart = restartOnce().catch(() => {});
  };
  page.on('request', listen);
  return async () => {
    page.off('request', listen);
    await restart;
  };
};

/**
 * Makes the backend fail this call. For a restart, resolves to a function that stops waiting for the call.
 */
export const prepareFault = async (stage: LaunchedApp, call: Call, fault: FaultName) => {
  const { path, earlier } = call;
  if (earlier > 0 && !isHarmless(fault))
    await stage.backend.injectFault(path, { delayMs: 1, times: earlier });
  await stage.backend.injectFault(path, faults[fault]);
  return fault === 'a restart' ? restartDuring(stage, call) : undefined;
};
