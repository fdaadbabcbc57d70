import { fireEvent, getAllByRole, getByRole, getByText } from '@testing-library/dom';
import { Alert } from 'react-native';
import { onHardwareBack } from '../input/hardwareBack';
import { setVisibility } from '../testing';
import { showAlert } from './alert';
import type * as Phone from './alert';

const shown = () => getAllByRole(document.body, 'alertdialog');

test('alerts are stacked, and only their buttons close them', () => {
  const pressed: string[] = [];
  const goBack = jest.fn();
  onHardwareBack(goBack);
  showAlert('Errore', 'Prima');
  showAlert('Attenzione', 'Seconda', [
    { text: 'Annulla', style: 'cancel', onPress: () => pressed.push('Annulla') },
    { text: 'Continua', onPress: () => pressed.push('Continua') },
  ]);
  expect(shown()).toHaveLength(2);

  const [first, second] = shown();
  fireEvent.keyDown(second, { key: 'Escape' });
  expect(shown()).toHaveLength(2);
  expect(goBack).not.toHaveBeenCalled();

  fireEvent.click(getByText(second, 'Continua'));
  expect(pressed).toEqual(['Continua']);
  expect(shown()).toEqual([first]);

  fireEvent.click(getByRole(first, 'button', { name: 'OK' }));
  expect(document.querySelector('dialog')).toBeNull();
});

test('phones show an alert that opens in the background when the customer returns', () => {
  const { showAlert: showOnPhone } = jest.requireActual<typeof Phone>('./alert.ts');
  const native = jest.spyOn(Alert, 'alert');
  setVisibility('hidden');
  showOnPhone('Errore');
  expect(native).not.toHaveBeenCalled();
  setVisibility('visible');
  setVisibility('visible');
  expect(native).toHaveBeenCalledTimes(1);
});
