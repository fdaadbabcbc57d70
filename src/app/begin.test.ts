import { answerPaths } from '@/core/backend/testing';
import { deleteCopies } from '@/platform/files';
import { begin } from './begin';

jest.mock('@/platform/files');

test('a start forgets the cookies and documents of a customer who closed the app without logging out', async () => {
  answerPaths({});
  document.cookie = 'session=1; path=/';
  await begin();
  expect(document.cookie).toBe('');
  expect(deleteCopies).toHaveBeenCalled();
});
