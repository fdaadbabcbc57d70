import { preview } from '@/platform/preview';
import { parseNotification } from './pushNotification';

const alert = { title: 'La tua DICHIARAZIONE Fiscale è pronta', body: 'Scaricala' };
const other = { title: 'Promozione', body: 'Per te' };
const chat = { ChatBandyerId: '7' };

test.each([
  ['android', { title: other.title, payload: other }, 'generic', other],
  ['android', { title: alert.title, payload: alert }, 'tax_declaration', alert],
  ['android', { title: alert.title, payload: { ...alert, ...chat } }, 'bandyer', { ...alert, ...chat }],
  ['ios', { title: alert.title, payload: { aps: { alert } } }, 'tax_declaration', alert],
  ['ios', { title: null, payload: { aps: chat } }, 'bandyer', chat],
  ['ios', { title: other.title, payload: { ...chat, aps: { alert: other } } }, 'generic', other],
] as const)('on %s the notice %j is of type %s', (os, notice, type, data) => {
  preview.device.os = os;
  expect(parseNotification({ ...notice, date: 0 })).toEqual({ type, data });
});
