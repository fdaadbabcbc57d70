import { mockEndpoints } from '@/core/backend/testing';
import { deleteCopies } from '@/platform/files/files';
import { cleanWebViewCache } from '@/platform/webView/webViewCache';
import { finishStartup } from './finishStartup';

jest.mock('@/platform/files/files');
jest.mock('@/platform/webView/webViewCache');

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
