import { answerPaths } from '@/core/backend/testing';
import { begin } from './begin';

test('a start forgets the cookies of a customer who closed the app without logging out', async () => {
  answerPaths({});
  document.cookie = 'session=1; path=/';
  await begin();
  expect(document.cookie).toBe('');
});
