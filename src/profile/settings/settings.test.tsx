import { fireEvent, render, screen } from '@testing-library/react';
import { holdState } from '@/core/testing';
import { Images } from '@/ui/images';
import { SettingRow } from './SettingRow';

const show = (useMockData: boolean) => {
  const asked = jest.fn();
  const { wrapper } = holdState({ mock: { useMockData } });
  render(
    <SettingRow hasSwitch icon={Images.ic_meteo} id="METEO" onSwitchPressed={asked} title="Alert Meteo" />,
    { wrapper },
  );
  fireEvent.click(screen.getByText('Alert Meteo'));
  fireEvent.click(screen.getByRole('switch', { name: 'Modifica Alert Meteo' }));
  return { asked, isOn: screen.getByRole('switch').getAttribute('aria-checked') };
};

test('a switch asks for the other state, and shows what its owner says', () => {
  const { asked, isOn } = show(false);
  expect(asked.mock.calls).toEqual([[true, 'METEO']]);
  expect(isOn).toBe('false');
});

test('in the demo a switch moves, and changes nothing', () => {
  const { asked, isOn } = show(true);
  expect(asked).not.toHaveBeenCalled();
  expect(isOn).toBe('true');
});
