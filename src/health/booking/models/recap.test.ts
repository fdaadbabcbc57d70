import { clock } from '@/core/clock';
import { getBookingPageSummaryData } from './bookingRecap';
import { getHomeBookingPageSummaryData } from './homeRecap';

jest.spyOn(clock, 'now').mockReturnValue(Date.parse('2025-03-09T12:00:00'));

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
  [
    'a craftsman, asked for today',
    getHomeBookingPageSummaryData({ phoneNumber: '333 1' }),
    'Data prenotazione|09/03/2025|Contatto telefonico|333 1',
  ],
])('a booking recaps %s', (_, rows, texts) => {
  expect(rows.flatMap(({ title, description }) => [title, description]).join('|')).toBe(texts);
});
