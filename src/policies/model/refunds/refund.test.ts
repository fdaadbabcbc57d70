import { calculateDiscount } from './calculateDiscount';
import { RefundModel } from './refund';

test.each([
  [25, '25,00'],
  [25.5, '25,50'],
  [0.05, '0,05'],
  [7.125, '7,125'],
  [null, '0,00'],
])('writes the amount %p with its cents', (amount, text) => {
  expect(RefundModel.convertNumberToDecimalString(amount)).toBe(text);
});

test.each([
  ['350,05', '50,00', '300,05'],
  ['10,20', '5,50', '4,70'],
  ['120,40', '120,00', '0,40'],
  ['1200,10', '1200,10', '0,00'],
  ['10,00', '20,50', '-10,50'],
])('a premium of %s with a voucher of %s costs %s', (premium, voucher, left) => {
  expect(calculateDiscount(premium, voucher)).toBe(left);
});
