import { mockDevice } from '@/platform/testing';
import { openAccidentHomeProducts } from './productCodes';

test('each company has its own products, also on repeated calls', () => {
  mockDevice({ company: '1' });
  expect(openAccidentHomeProducts()).toContain('25');
  mockDevice({ company: '3' });
  expect(openAccidentHomeProducts()).not.toContain('25');
});
