import { mockEndpoints } from '@/core/backend/testing';
import { deleteCopies } from '@/platform/files';
import { finishStartup } from './finishStartup';

jest.mock('@/platform/files');

test('startup removes the cookies and documents of a customer who closed the app without logging out', async () => {
  mockEndpoints({});
  document.cookie = 'session=1; path=/';
  await finishStartup();
  expect(document.cookie).toBe('');
  expect(deleteCopies).toHaveBeenCalled();
});
