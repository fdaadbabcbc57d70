import type { Stage } from '../stage';
import { findLoading } from './findLoading';
import { findSecrets } from './findSecrets';
import { leaveModals } from './leaveModals';

/** What is wrong with the state that a customer is left in. */
export const lookAround = async (stage: Stage, typed: string[]) => {
  const { page, errors } = stage;
  const modal = await leaveModals(page);
  const loading = modal === undefined ? await findLoading(page) : [];
  // A site that fills the screen has its words to itself.
  const hasSite = (await page.locator('iframe').count()) > 0;
  const isEmpty = !hasSite && !(await page.locator('body').innerText()).trim();
  return [
    ...(modal === undefined ? [] : [`a modal that can't be left: ${modal.replace(/\s+/g, ' ')}`]),
    ...loading.map((words) => `still loading: ${words}`),
    ...(isEmpty ? ['an empty page'] : []),
    ...errors.map((error) => `page error: ${error.split('\n')[0]}`),
    ...(await findSecrets(stage, typed)),
  ];
};
