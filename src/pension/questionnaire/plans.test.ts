import { mockDevice } from '@/platform/testing';
import { getPlans } from './plans';

const fund = (code: string) => ({ code, title: 'Linea', percentage: '100' });

test.each([
  ['1', '04T', ['14R'], 4, true, 'low'],
  ['1', '04T', ['14R'], 9, false, 'low'],
  ['1', '06', ['836'], 6, true, 'average'],
  ['1', '06', ['836'], 3, false, 'average'],
  ['1', '06', ['802'], 3, false, undefined],
  ['1', '06', [], 3, false, undefined],
  ['1', '04R', ['802', '803'], 12, true, 'good'],
  ['1', '04R', ['977'], 12, true, 'good'],
  ['3', '04R', ['601'], 12, true, 'good'],
  ['3', '04R', ['600'], 12, false, 'average'],
  ['3', '06', ['836'], 6, false, undefined],
] as const)(
  'company %s, pension %s in %j: %i points suit it: %p',
  (company, iorpProduct, codes, points, isCongruous, currentScore) => {
    mockDevice({ company });
    const plans = getPlans({ iorpProduct, points, funds: codes.map(fund) });
    expect(plans).toMatchObject({ isCongruous });
    expect(plans.currentScore).toBe(currentScore);
  },
);

test("the card of a score lists the product's lines, and the pension's share in them", () => {
  mockDevice({});
  const funds = [fund('816'), { code: '977', title: 'Senza quota' }];
  const { cards, closedLineText } = getPlans({ iorpProduct: '04R', points: 1, funds });
  expect(cards.map(({ isActive, allocations }) => [isActive, allocations])).toEqual([
    [true, ['**100%** Linea']],
    [false, []],
    [false, ['Senza quota']],
  ]);
  expect(cards[0]).toMatchObject({
    title: 'Per un punteggio fino a 4',
    investments: ['Garantito', 'Obbligazionario puro **(Corvena Linea Prudente*)**', 'Obbligazionario misto'],
  });
  expect(closedLineText).toBe('* Linea chiusa alle nuove adesioni a partire dal 1° giugno 2018');
});
