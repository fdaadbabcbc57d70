import { getBookingPageSummaryData } from './bookingRecap';

const flow = { type: 'extraRecovery' } as const;

const visit = {
  selectedInsured: 'Anna',
  examTypeInfo: { name: 'TAC' },
  datePreferences: { '1': {}, '2': { fullDate: '01/02/2025', fullTime: 'Mattino (08:00 - 10:00)' }, '3': {} },
};

test.each([
  [
    'the exam of a visit',
    getBookingPageSummaryData('examTypeInfoInput', flow, visit),
    'Nome prestazione|TAC|Eventuali note o motivazioni|-',
  ],
  [
    'the dates of a visit by their own numbers',
    getBookingPageSummaryData('bookingDetailsDataInput', flow, visit),
    '2° preferenza|01/02/2025\nMattino (08:00 - 10:00)',
  ],
])('the summary of a booking shows %s', (_, rows, texts) => {
  expect(rows.flatMap(({ title, description }) => [title, description]).join('|')).toBe(texts);
});
