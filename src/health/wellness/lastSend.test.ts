import { clock } from '@/core/clock';
import { saveValues } from '@/core/configuration/native';
import { storage } from '@/platform/storage';
import { getPeriodToSend, saveLastSend } from './lastSend';

const now = new Date(2026, 5, 10, 14, 7, 50);
const yesterday = new Date(2026, 5, 9, 14, 7, 50);

const getStart = async () => new Date((await getPeriodToSend()).start);

beforeEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
  jest.spyOn(clock, 'now').mockReturnValue(now.getTime());
});

const FROM_TOKYO = '08-06-2026 17:15:20.500 +09:00';
const sentInTokyo = new Date('2026-06-08T08:15:20.500Z');

test.each<[string, string, string, Date]>([
  ['at the exact time, after a flight', FROM_TOKYO, '08-06-2026 17:15', sentInTokyo],
  ['at the exact time, after a logout on an iPhone deleted "lastDate"', FROM_TOKYO, '', sentInTokyo],
  [
    'at "lastDate", if an older app has sent since',
    FROM_TOKYO,
    '09-06-2026 14:07',
    new Date(2026, 5, 9, 14, 7),
  ],
  ['at "lastDate", if the exact time is invalid', 'soon', '09-06-2026 14:07', new Date(2026, 5, 9, 14, 7)],
  ['24 hours ago, if "lastDate" is invalid', '', 'soon', yesterday],
  ['24 hours ago, if the clock was ahead', '10-07-2026 17:15:20.500 +09:00', '10-07-2026 17:15', yesterday],
])('the next period starts %s', async (_, exact, lastDate, start) => {
  await storage.setItem('wellnessLastSend', exact);
  await saveValues('lastDate', lastDate);
  expect(await getStart()).toEqual(start);
});

test('the next period starts where the last one ended, or at its minute if the exact time could not be saved', async () => {
  await saveLastSend(yesterday.toISOString());
  expect(await getStart()).toEqual(yesterday);
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The storage is full'));
  await saveLastSend(now.toISOString());
  expect(await getStart()).toEqual(new Date(2026, 5, 10, 14, 7));
});
