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
    'a dash for unknown circumstances',
    OpenAccidentsPages.chooseBaremeAccidentReasons,
    'Dinamiche evento (circostanze)|Il tuo veicolo|-|Controparte|-',
  ],
  [
    'the kind and the name of the car shop',
    OpenAccidentsPages.chooseCartoolType,
    'Scegli una carrozzeria|La mia carrozzeria|Nome carrozzeria|Bianchi',
  ],
])('the summary of a claim shows %s', (_, page, texts) => {
  const rows = getOpenAccidentPageSummaryData(page, draft);
  const values = rows.flatMap(({ title, description }) => [title, description]).filter(Boolean);
  expect([getOpenAccidentPageTitle(page), ...values].join('|')).toBe(texts);
});
