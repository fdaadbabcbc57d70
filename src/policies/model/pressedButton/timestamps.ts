import dayjs from 'dayjs';
import { clock } from '@/core/clock';

/** From the first of January of the year 1, where the backend begins to count, to that of 1970. */
const MILLISECONDS_BEFORE_1970 = 62_135_596_800_000;

/** The present moment: as "2024-05-01T10:20:30+02:00", or in ticks of a ten-thousandth of a millisecond. */
export const getTimestamp = (isIso = true) =>
  isIso ? dayjs(clock.now()).format() : `${clock.now() + MILLISECONDS_BEFORE_1970}0000`;
