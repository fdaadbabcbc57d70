import { dayjs } from '@/core/dayjs';
import { dayTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './appPage';

/** Picks today as the date of a claim. */
export const pickToday = async (app: AppPage) => {
  await app.press('Data evento -');
  await app.press(dayTitle(dayjs()));
};
