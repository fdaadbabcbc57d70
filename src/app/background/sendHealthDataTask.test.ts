import { getUrl, mockBackend } from '@/core/backend/testing';
import { clock } from '@/core/clock';
import { getSavedValues, saveValues } from '@/core/configuration/native';
import { dismissOthers, join } from '@/health/wellness/participant';
import { healthStore } from '@/platform/permissions/healthStore';
import { onPreviewEvent, preview } from '@/platform/preview';
import { mockDevice } from '@/platform/testing';
import { sendHealthDataTask } from './sendHealthDataTask';

const now = new Date(2026, 5, 10, 14, 7, 50);
const yesterday = new Date(2026, 5, 9, 14, 7, 50);
const record = {
  clientCode: 'encrypted',
  insurances: [{ initialDate: '2026-01-01T00:00:00.000Z', endDate: '2027-01-01T00:00:00.000Z', id: '7' }],
};

const ended: string[] = [];
onPreviewEvent<string>('backgroundRunEnd', (taskId) => ended.push(taskId));

let status: number;
let sent: ReturnType<typeof mockBackend>;

beforeEach(async () => {
  jest.restoreAllMocks();
  localStorage.clear();
  mockDevice({});
  ended.length = 0;
  status = 201;
  const time = jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 5, 1).getTime());
  await join('77');
  time.mockReturnValue(now.getTime());
  sent = mockBackend(() => {
    time.mockReturnValue(now.getTime() + 180_000);
    return { status };
  });
  await saveValues('wellness', JSON.stringify(record));
});

test('sends the steps of every source and the minutes of each workout', async () => {
  const startDate = new Date(2026, 5, 10, 8, 0, 0);
  const ride = { name: 'biking', startDate, endDate: new Date(2026, 5, 10, 8, 1, 30) };
  jest.spyOn(healthStore, 'readSteps').mockResolvedValue([100, 100]);
  jest.spyOn(healthStore, 'readWorkouts').mockResolvedValue([ride]);

  await sendHealthDataTask({ taskId: 'daily', timeout: false });

  const [call] = sent;
  const { method, headers, data } = call;
  expect([method, getUrl(call)]).toEqual(['post', 'http://localhost/events/wellness/messages']);
  expect(headers.Authorization).toBe(preview.settings.eventsToken);
  expect(JSON.parse(data)).toEqual({
    ...record,
    healthData: {
      steps: { value: 200, startDate: yesterday.toISOString(), endDate: now.toISOString() },
      workouts: [
        {
          name: 'biking',
          startDate: startDate.toISOString(),
          endDate: ride.endDate.toISOString(),
          value: 1.5,
        },
      ],
    },
  });
});

const fail = () => Promise.reject(new Error('out of order'));
const EARLIER = '08-06-2026 10:15';
const NOW = '10-06-2026 14:07';

test.each<[string, () => unknown, { tries?: number; last?: string; timeout?: boolean }]>([
  ['the steps are sent', () => {}, { tries: 1, last: NOW }],
  ['the event service rejects the steps', () => (status = 401), { tries: 1 }],
  ['it exceeds its time limit', () => {}, { timeout: true }],
  ['another customer has signed in', () => dismissOthers('78'), {}],
  ['the phone has no health store', () => mockDevice({ health: 'missing' }), {}],
  ['access to the steps is denied', () => mockDevice({ health: 'refused' }), {}],
  ['the request for access fails', () => jest.spyOn(healthStore, 'authorize').mockImplementation(fail), {}],
  ['there are no steps', () => mockDevice({ steps: '0' }), {}],
  ['workouts cannot be read', () => jest.spyOn(healthStore, 'readWorkouts').mockImplementation(fail), {}],
  ['the customer has not joined the programme', () => saveValues('wellness', ''), {}],
])(
  'the task ends once, without an error, when %s',
  async (_when, arrange, { tries = 0, last = EARLIER, timeout = false }) => {
    await saveValues('lastDate', EARLIER);
    await arrange();

    await sendHealthDataTask({ taskId: 'daily', timeout });

    expect(ended).toEqual(['daily']);
    expect(await getSavedValues('lastDate')).toBe(last);
    const starts = sent.map(({ data }) => JSON.parse(data).healthData.steps.startDate);
    expect(starts).toEqual(Array(tries).fill(new Date(2026, 5, 8, 10, 15).toISOString()));
  },
);
