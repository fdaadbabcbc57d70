import { OpenAccidentsPages } from './pages';
import { getOpenAccidentPageSummaryData, getOpenAccidentPageTitle } from './recap';

const draft = {
  accidentData: { date: '01/02/2025', place: { nationCode: 'ES' }, driverAccidentBaremeCode: '99' },
  cartoolData: { type: 'openAccident.choose_cartool_type_mine_title', name: 'Bianchi' },
} as const;

test.each([
  [
    'the data, without the answers that are missing',
    OpenAccidentsPages.kaskoAccidentDataInput,
    'Dinamiche evento|Luogo evento|Estero|Data evento|01/02/2025',
  ],
  [
    'the circumstances, known or not',
    OpenAccidentsPages.chooseBaremeAccidentReasons,
    'Dinamiche evento (circostanze)|Il tuo veicolo|-|Controparte|-',
  ],
  [
    'the car shop under its kind',
    OpenAccidentsPages.chooseCartoolType,
    'Scegli una carrozzeria|La mia carrozzeria|Nome carrozzeria|Bianchi',
  ],
])('a claim recaps %s', (_, page, texts) => {
  const rows = getOpenAccidentPageSummaryData(page, draft);
  const values = rows.flatMap(({ title, description }) => [title, description]).filter(Boolean);
  expect([getOpenAccidentPageTitle(page), ...values].join('|')).toBe(texts);
});
