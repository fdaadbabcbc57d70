import { RefundModel } from './refund';

test.each([
  [25, '25,00'],
  [25.5, '25,50'],
  [0.05, '0,05'],
])('writes the amount %p with its cents', (amount, text) => {
  expect(RefundModel.convertNumberToDecimalString(amount)).toBe(text);
});
