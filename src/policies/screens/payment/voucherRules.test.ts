import { getAvailableDiscounts, takeDiscount } from './voucherRules';

const tens = (highest: number) =>
  Array.from({ length: highest / 10 }, (_, index) => `${highest - index * 10},00`);

test.each([
  ['35,00', '245,10', ['35,00', ...tens(30), '5,00', '-']],
  ['300,00', '245,10', ['245,10', ...tens(240), '-']],
  ['300,00', '240,00', [...tens(240), '-']],
  ['60,00', '120,00', [...tens(60), '-']],
  ['100,00', '100,50', [...tens(100), '-']],
  ['7,00', '80,50', ['7,00', '-']],
  ['5,00', '0,50', ['0,50', '-']],
  ['0,00', '80,50', ['-']],
  [undefined, '80,50', []],
  ['35,00', undefined, []],
])('with vouchers of %s and a premium of %s, the customer can choose %p', (total, premium, offered) => {
  expect(getAvailableDiscounts(premium, total).map(({ value }) => value)).toEqual(offered);
});

test.each([
  ['35,00', '245,10', '30,00', '215,10', '5,00'],
  ['35,00', '245,10', '35,00', '210,10', '0,00'],
  ['300,00', '245,10', '245,10', '0,00', '54,90'],
  ['300,00', '245,10', '240,00', '5,10', '60,00'],
  ['100,00', '100,50', '100,00', '0,50', '0,00'],
  ['0,00', '80,50', '-', '80,50', '0,00'],
])(
  'with vouchers of %s and a premium of %s, using %s leaves a premium of %s and vouchers of %s',
  (total, premium, chosen, ...left) => {
    expect([premium, total].map((amount) => takeDiscount(amount, chosen))).toEqual(left);
  },
);
