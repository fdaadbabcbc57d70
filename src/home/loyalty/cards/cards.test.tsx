import { render, screen } from '@testing-library/react';
import { LoyaltyCatalogPointsModel } from '../models/loyaltyCatalogPoints';
import { LoyaltyInstantWinModel } from '../models/loyaltyInstantWin';
import { LoyaltyCatalogPointsCard } from './LoyaltyCatalogPointsCard';
import { LoyaltyInstantWinCard } from './LoyaltyInstantWinCard';

test.each([
  [{ PointsEnough: 'true', Points: '1025', Delta: '25' }, '1.025 punti Ritira il tuo premio', '100'],
  [
    { PointsEnough: 'false', Points: '850', Delta: '-150' },
    '850 punti Punti mancanti per il prossimo premio: 150',
    '85',
  ],
])('a balance of %j has the same text on screen and for screen readers', (record, text, progress) => {
  render(<LoyaltyCatalogPointsCard model={new LoyaltyCatalogPointsModel(record)} onPress={() => {}} />);
  const card = screen.getByRole('button', {
    name: `Elemento scrollabile Punti catalogo Hai accumulato: ${text}`,
  });
  expect(card.textContent).toContain(text.replace('punti ', 'punti'));
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe(progress);
});

test.each([
  ['2026-05-31T23:30:00', 'Il concorso si chiuderà il 31 maggio 2026'],
  ['2026-06-01T01:30:00+02:00', 'Il concorso si chiuderà il 31 maggio 2026'],
  [undefined, undefined],
  ['presto', undefined],
])('the card of a contest shows the end %s, if it is a date', (EndDate, text) => {
  render(<LoyaltyInstantWinCard model={new LoyaltyInstantWinModel({ EndDate })} onPress={() => {}} />);
  expect(screen.queryByText(/chiuderà/)?.textContent).toBe(text);
});
