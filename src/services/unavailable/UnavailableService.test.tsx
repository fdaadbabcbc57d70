import { act, fireEvent, render, screen } from '@testing-library/react';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import { ServiceType } from '@/core/kinds/serviceType';
import type { RouteParams } from '@/core/navigation/routeParams';
import { open } from '@/platform/lifecycle/links';
import { logEvent } from '@/platform/thirdParty/analytics';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { CardType } from '@/policies/model/vocabulary/cardType';
import { UnavailableService } from './UnavailableService';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/lifecycle/links');

type Pressed = Pick<RouteParams['UnavailableService'], 'from' | 'type'>;

const show = async (
  pressed: Pressed,
  values: Record<string, string> = {},
  title = 'Richiedi carroattrezzi',
) => {
  remoteConfiguration.readAll = async () => values;
  await act(reloadActiveValues);
  const params = { ...pressed, title, image: 'ic_carroattrezzo' } as RouteParams['UnavailableService'];
  render(<UnavailableService route={{ key: 'here', params }} />);
};

const discover = () => screen.queryByRole('button', { name: 'Scopri di più' });

const { towTruck, homeAssistance, accident } = ServiceType;

test.each<[string, Pressed, Record<string, string>, RegExp, boolean]>([
  ['a tow truck', { from: 'services', type: towTruck }, {}, /Assistenza in Viaggio/, true],
  ["a policy's tow truck", { from: 'detail', type: CardType.towTruck }, {}, /Assistenza in Viaggio/, true],
  ['assistance at home', { from: 'services', type: homeAssistance }, {}, /polizza casa/, false],
  [
    "a policy's assistance at home",
    { from: 'detail', type: CardType.homeAssistance },
    {},
    /polizza casa/,
    false,
  ],
  [
    'a tow truck that is switched off',
    { from: 'services', type: towTruck },
    { btn_carroattrezzi: 'false' },
    /manutenzione straordinaria/,
    true,
  ],
  [
    'a service with the number of another button',
    { from: 'services', type: accident },
    {},
    /manutenzione straordinaria/,
    false,
  ],
])('the page shows why %s is unavailable', async (_, pressed, values, reason, hasMore) => {
  await show(pressed, values);
  expect(screen.getByText(reason)).toBeTruthy();
  expect(discover() !== null).toBe(hasMore);
});

test('the company explains what to do after an accident', async () => {
  await show({ from: 'services', type: towTruck }, {}, 'Richiedi\ncarroattrezzi');
  expect(screen.getByRole('heading').textContent).toBe(
    'Il servizio Richiedi\ncarroattrezzi non è abilitato.',
  );
  await act(async () => void fireEvent.click(discover()!));
  expect(logEvent).toHaveBeenCalledWith('help', {
    servizio: 'richiedi\ncarroattrezzi',
    azione: 'scopri_di_piu',
  });
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/\/in-caso-di-sinistro\/sinistro-auto-veicoli$/));
});
