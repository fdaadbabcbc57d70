import type { SummaryRow } from '@/ui/flow/summaryRow';
import { getCartoolRows, getWitnessOrInjuredRows } from './summaryCards';

const hurt = { type: 'injured-personal-data', injuredRole: '05', name: 'Anna' };

test.each<[string, SummaryRow[], string]>([
  ['a car shop without address', getCartoolRows({ name: 'Bianchi' }), 'Nome carrozzeria Bianchi'],
  [
    'a witness',
    getWitnessOrInjuredRows({ name: 'Mario', surname: 'Rossi', phoneNumber: '333.12' }),
    'Nome e cognome Mario Rossi|Telefono 333.12',
  ],
  ['an injured person', getWitnessOrInjuredRows(hurt), 'Ruolo Passeggero|Nome e cognome Anna '],
])('the card of %s lists what is known', (_, rows, texts) => {
  const filled = rows.filter(({ description }) => description !== undefined);
  expect(filled.map(({ title, description }) => `${title} ${description}`).join('|')).toBe(texts);
});
