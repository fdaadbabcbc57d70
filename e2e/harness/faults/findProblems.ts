import type { LaunchedApp } from '../observer';
import { findEndlessSpinners } from './findEndlessSpinners';
import { findLeakedData } from './findLeakedData';
import { dismissModals } from './dismissModals';

/** Finds problems on the current page: stuck modals, endless spinners, errors and leaked data. */
export const findProblems = async (stage: LaunchedApp, typed: string[]) => {
  const { page, errors } = stage;
  const modal = await dismissModals(page);
  const loading = modal === undefined ? await findEndlessSpinners(page) : [];
  // An embedded site may fill the screen, and its text isn't part of the page.
  const hasSite = (await page.locator('iframe').count()) > 0;
  const isEmpty = !hasSite && !(await page.locator('body').innerText()).trim();
  const problems = [
    ...(modal === undefined ? [] : [`a modal that can't be left: ${modal.replace(/\s+/g, ' ')}`]),
    ...loading.map((words) => `still loading: ${words}`),
    ...(isEmpty ? ['an empty page'] : []),
    ...errors.map((error) => `page error: ${error.split('\n')[0]}`),
    ...(await findLeakedData(stage, typed)),
  ];
  return [...new Set(problems)];
};
