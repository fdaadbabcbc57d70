import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { mockDevice } from '../testing';
import type * as Phone from './TimePicker';

type Options = Parameters<typeof DateTimePickerAndroid.open>[0];

/** The options of each dialog that has opened. */
const mockOpened: Options[] = [];
let mockIsOpen = false;

// Like Android, which opens no second dialog while the first one is open or closing.
jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {
    open: (options: Options) => {
      if (!mockIsOpen) mockOpened.push(options);
      mockIsOpen = true;
    },
    dismiss: async () => {
      mockIsOpen = false;
    },
  },
}));

test("Android's dialog opens again if the chosen time is too early", async () => {
  mockDevice({ os: 'android' });
  const { openTimeDialog } = jest.requireActual<typeof Phone>('./TimePicker.tsx');
  const pick = async (hour: number) =>
    mockOpened.at(-1)!.onValueChange!({} as never, new Date(Date.UTC(2001, 0, 1, hour, 5)));
  const onChange = jest.fn();
  openTimeDialog!({ time: '10:45', minimum: '10:30', confirm: 'Conferma', cancel: 'Annulla', onChange });
  await pick(8);
  const shown = mockOpened.map(({ value, timeZoneName: timeZone }) =>
    value.toLocaleTimeString('it-IT', { timeZone, timeStyle: 'short' }),
  );
  expect(shown).toEqual(['10:45', '10:30']);
  await pick(17);
  expect(onChange.mock.calls).toEqual([['17:05']]);
});
