import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { legacy_createStore as createStore } from 'redux';
import { getTopRoute } from '@/core/navigation/navigator';
import { renderScreens } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { join } from '@/health/wellness/participant';
import { healthStore } from '@/platform/permissions/healthStore';
import { mockDevice } from '@/platform/testing';
import * as storeReview from '@/platform/thirdParty/storeReview';
import { Images } from '@/ui/images';
import { SettingRow } from './SettingRow';
import { SettingsOptions } from './SettingsOptions';

const show = (useMockData: boolean) => {
  const asked = jest.fn();
  const { wrapper } = mockStore({ mock: { useMockData } });
  render(
    <SettingRow hasSwitch icon={Images.ic_meteo} id="METEO" onSwitchPressed={asked} title="Alert Meteo" />,
    { wrapper },
  );
  fireEvent.click(screen.getByText('Alert Meteo'));
  fireEvent.click(screen.getByRole('switch', { name: 'Modifica Alert Meteo' }));
  return { asked, isOn: screen.getByRole('switch').getAttribute('aria-checked') };
};

test('a switch calls back with the new state, and shows the state of its props', () => {
  const { asked, isOn } = show(false);
  expect(asked.mock.calls).toEqual([[true, 'METEO']]);
  expect(isOn).toBe('false');
});

test('in the demo a switch moves without saving anything', () => {
  const { asked, isOn } = show(true);
  expect(asked).not.toHaveBeenCalled();
  expect(isOn).toBe('true');
});

test('the demo shows a page instead of the rating; permissions are shown only with the walking programme', async () => {
  const openStoreReview = jest.spyOn(storeReview, 'openStoreReview');
  const store = createStore(() => ({
    auth: {},
    mock: { useMockData: true },
    wellness: { isAvailable: false },
  }));
  renderScreens({ SettingsOptions, WebPage: null }, store);
  expect(screen.queryByText('Gestione privacy wellness')).toBeNull();
  fireEvent.click(await screen.findByText('Valuta App'));
  expect(getTopRoute()).toMatchObject({ name: 'WebPage', params: { uri: 'review' } });
  expect(openStoreReview).not.toHaveBeenCalled();
});

test.each([
  ['opens the health app', '77', 'granted', 'SettingsOptions', 1],
  ['explains what to install if there is no health app', '77', 'missing', 'ActivateHealth', 0],
  ['lets a customer join after another one has joined', '78', 'granted', 'ActivateHealth', 0],
] as const)('the button of the walking programme %s', async (_, clientCode, health, screenName, times) => {
  mockDevice({ os: 'android', health });
  await join('77');
  const open = jest.fn();
  jest.spyOn(healthStore, 'openSettings').mockImplementation(async () => open());
  const store = createStore(() => ({
    auth: { clientCode },
    mock: { useMockData: false },
    wellness: { isAvailable: true },
  }));
  renderScreens({ SettingsOptions, ActivateHealth: null }, store);
  fireEvent.click(await screen.findByText('Gestione privacy wellness'));
  await waitFor(() => expect([getTopRoute()?.name, open.mock.calls.length]).toEqual([screenName, times]));
});
