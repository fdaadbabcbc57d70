import type { InfoMessage } from '@/core/configuration/infoMessage';
import { getInfoMessages } from './infoMessages';

const savings = { show: true, messageHTML: 'savings' };
const notice = {
  show: true,
  messageHTML: 'notice',
  title: 'Avviso',
  products: ['C50A'],
  validityDate: '2024-01-01T00:00:00',
};

const car = { labelWebType: 'PER_L_AUTO', productCode: 'C50A', validityDate: '2024-01-02T00:00:00' };
const other = { ...car, labelWebType: 'ALTRO' };

test.each<[typeof car, InfoMessage | undefined, InfoMessage | undefined, string[]]>([
  [car, savings, notice, ['notice']],
  [other, savings, notice, ['savings', 'notice']],
  [{ ...other, labelWebType: 'PER_IL_RISPARMIO' }, savings, undefined, ['savings']],
  [{ ...car, validityDate: notice.validityDate }, savings, notice, []],
  [{ ...car, productCode: 'C50B' }, savings, notice, []],
  [other, { ...savings, messageHTML: '' }, { ...notice, show: false }, []],
  [other, {}, {}, []],
])('%j with the messages %j and %j shows %j', (policy, infoSavesMessage, infoOblioMessage, expected) => {
  const messages = getInfoMessages(policy, { infoSavesMessage, infoOblioMessage });
  expect(messages.map(({ messageHTML }) => messageHTML)).toEqual(expected);
});
