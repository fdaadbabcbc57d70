/*
 * Checks that confirming an explanation dispatches the flag of its service, or nothing where the
 * service has none, as with home assistance.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ServiceType } from '@/core/kinds/serviceType';
import type { RouteParams } from '@/core/navigation/routeParams';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { ServicesInfo } from './ServicesInfo';

type Explained = RouteParams['ServicesInfo']['type'];

test.each<[Explained, string[]]>([
  [ServiceType.accidentHealth, ['accident']],
  [ServiceType.medicine, ['medicine']],
  [ServiceType.homeAssistance, []],
])('confirming the explanation of service %s is stored once', (type, expected) => {
  mockNavigator();
  const { actions, wrapper } = mockStore({});
  render(<ServicesInfo route={{ key: '', params: { type } }} />, { wrapper });
  fireEvent.click(screen.getByText('Ho capito'));
  // The page is rendered on its own and stays after the first press, so a second way to close it
  // can be tried; it must not dispatch again.
  fireEvent.click(screen.getByLabelText('Chiudi'));
  expect(actions).toEqual(
    expected.map((info) => ({ type: 'TOOLTIPS_UPDATE_INFO_STATUS', payload: { info, status: true } })),
  );
});
