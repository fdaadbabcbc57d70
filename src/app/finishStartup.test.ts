import { mockEndpoints } from '@/core/backend/testing';
import { deleteCopies } from '@/platform/files';
import { cleanWebViewCache } from '@/platform/webViewCache';
import { finishStartup } from './finishStartup';

jest.mock('@/platform/files');
jest.mock('@/platform/webViewCache');

test('startup removes all data of a customer who closed the app without logging out, even if one step fails', async () => {
  mockEndpoints({});
  document.cookie = 'session=1; path=/';
  jest.mocked(deleteCopies).mockImplementation(() => {
    throw new Error('The folder is locked.');
  });
  await finishStartup();
  expect(deleteCopies).toHaveBeenCalled();
  expect(document.cookie).toBe('');
  expect(cleanWebViewCache).toHaveBeenCalled();
});
