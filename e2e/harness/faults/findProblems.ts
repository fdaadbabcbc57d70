import type { LaunchedApp } from '../launchApp';
import { findEndlessSpinners } from './findEndlessSpinners';
import { findLeakedData } from './findLeakedData';
import { dismissModals } from './dismissModals';

/** What is wrong with the state that a customer is left in. */
export const findProblems = async (stage: LaunchedApp, typed: string[]) => {
  const { page, errors } = stage;
  const modal = await dismissModals(page);
  const loading = modal === undefined ? await findEndlessSpinners(page) : [];
  // A site that fills the screen has its words to itself.
  const hasSite = (await page.locator('iframe').count()) > 0;
  const isEmpty = !hasSite && !(await page.locator('body').innerText()).trim();
  return [
    ...(modal === undefined ? [] : [`a modal that can't be left: ${modal.replace(/\s+/g, ' ')}`]),
    ...loading.map((words) => `still loading: ${words}`),
    ...(isEmpty ? ['an empty page'] : []),
    ...errors.map((error) => `page error: ${error.split('\n')[0]}`),
    ...(await findLeakedData(stage, typed)),
  ];
};
