import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type * as Phone from './TimePicker';
import { mockDevice } from './testing';

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));

test("Android's dialog opens again if the chosen time is too early", () => {
  mockDevice({ os: 'android' });
  const { openTimeDialog } = jest.requireActual<typeof Phone>('./TimePicker.tsx');
  const { calls } = jest.mocked(DateTimePickerAndroid.open).mock;
  const pick = (hour: number) => calls.at(-1)![0].onValueChange!({} as never, new Date(2001, 0, 1, hour, 5));
  const onChange = jest.fn();
  openTimeDialog!({ time: '10:45', minimum: '10:30', confirm: 'Conferma', cancel: 'Annulla', onChange });
  pick(8);
  expect(calls.map(([{ value }]) => value.getMinutes())).toEqual([45, 30]);
  pick(17);
  expect(onChange.mock.calls).toEqual([['17:05']]);
});
