import { renderHook } from '@testing-library/react';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { mockDevice } from '@/platform/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { showAlert } from '@/platform/window/alert';
import { loyaltiesInitialState } from './state';
import { useLoyaltySite } from './useLoyaltySite';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/thirdParty/analytics');

const press = async (ssoInfo?: object, loyalty = 'enabled') => {
  remoteConfiguration.readAll = async () => ({ loyalty });
  await reloadActiveValues();
  const { screens } = mockNavigator({ top: 'Home' });
  const loyalties = { ...loyaltiesInitialState, ssoInfo: { load: false, data: ssoInfo } };
  renderHook(useLoyaltySite, mockStore({ loyalties })).result.current();
  return screens;
};

beforeEach(jest.clearAllMocks);

const ssoInfo = { url: 'https://loyalty.example/sso', token: 'a+b/c=' };

test.each([
  ['ios', { 'Content-Type': 'application/x-www-form-urlencoded' }],
  ['android', undefined],
] as const)('on %s a form with the unchanged token opens the site', async (os, headers) => {
  mockDevice({ os });
  expect(await press(ssoInfo)).toEqual([
    { name: 'WebPage', params: { uri: ssoInfo.url, method: 'POST', headers, body: 'p=a+b/c=' } },
  ]);
  expect(logEvent).toHaveBeenCalledWith('interaction', { click_name: 'widget/loyalty/0' });
});

test('a site that is switched off shows a warning', async () => {
  expect(await press(ssoInfo, 'disabled')).toEqual([]);
  expect(showAlert).toHaveBeenCalledWith('Attenzione', expect.stringMatching(/^Il servizio è/), undefined);
});

test.each([undefined, { token: 'a' }])(
  'without complete data for the single sign-on (%j) nothing opens',
  async (missing) => {
    expect(await press(missing)).toEqual([]);
    expect(logEvent).not.toHaveBeenCalled();
  },
);
