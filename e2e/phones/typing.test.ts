import { createElement, useState } from 'react';
import { AppRegistry } from 'react-native';
import { CustomInput } from '@/ui/inputs/CustomInput';
import type { CustomInputProps } from '@/ui/inputs/customInputProps';
import { loadLayout } from './layout';
import { listViews, send } from './renderer';

type Props = CustomInputProps<string>;

const reported: string[] = [];

/** Like every form, stores the reported text and passes it back as `value`. */
const Form = (props: Props) => {
  const [value, setValue] = useState(props.value);
  const store = (text: string) => {
    reported.push(text);
    setValue(text);
  };
  return createElement(CustomInput, { ...props, value, nativeOnChangeText: store });
};

const findField = () => listViews().find(({ name }) => name.includes('TextInput'))!;

const settle = () => jest.advanceTimersByTimeAsync(1000);

const sendToField = async (type: string, event?: object) => {
  send(findField(), type, event);
  await settle();
};

const type = (text: string) => sendToField('topChange', { text, eventCount: 1 });

const open = async (props: Props) => {
  const Screen = () => createElement(Form, props);
  AppRegistry.registerComponent('Screen', () => Screen);
  AppRegistry.runApplication('Screen', { rootTag: 1 as never, initialProps: {} });
  await settle();
};

beforeAll(loadLayout);

test.each<[Props['type'], string, string]>([
  ['VEHICLE_PLATE', 'fb 123 cd', 'FB123CD'],
  ['MOBILE', '\u202D+39 333 1234567\u202C', '+393331234567'],
  ['TEXT', 'Anna\uFFFC', 'Anna'],
])(
  'a field of type %s keeps the typed text until the customer leaves it',
  async (inputType, typed, clean) => {
    await open({ type: inputType });
    await sendToField('topFocus');
    await type(typed);
    expect(reported.at(-1)).toBe(clean);
    expect(findField().props.text).toBe(typed);
    await sendToField('topBlur');
    expect(findField().props.text).toBe(clean);
  },
);
