import { useState } from 'react';
import { CustomInput } from '@/ui/inputs/CustomInput';
import type { CustomInputProps } from '@/ui/inputs/customInputProps';
import { onIphones } from './platformTests';
import { render, wait } from './render';
import { fabricUIManager, frameOf, listFields, type NativeView, parentOf, send } from './renderer';
import { isAndroid } from './screen';

type Props = CustomInputProps<string>;

const reported: string[] = [];
/** Texts that the app has selected. */
const selected: string[] = [];

/** Like every form, stores the reported text and passes it back as `value`. */
const Form = (props: Props) => {
  const [value, setValue] = useState(props.value);
  const store = (text: string) => {
    reported.push(text);
    setValue(text);
  };
  return <CustomInput {...props} nativeOnChangeText={store} value={value} />;
};

const findField = () => listFields()[0];

const sendToField = async (type: string, event?: object) => {
  send(findField(), type, event);
  await wait();
};

const type = (text: string) => sendToField('topChange', { text, eventCount: 1 });

let forms = 0;

const open = (props: Props) => render(<Form key={forms++} {...props} />);

beforeAll(() => {
  Object.assign(fabricUIManager, {
    dispatchCommand: (_view: NativeView, name: string, [, , start, end]: number[]) => {
      if (name === 'setTextAndSelection' && start >= 0)
        selected.push(findField().props.text.slice(start, end));
    },
  });
});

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

test('the next digits replace an amount, but not after a second tap', async () => {
  await open({ type: 'PRICE', value: '50' });
  expect(findField().props.text).toBe('50,00 €');
  await sendToField('topFocus');
  await type('80');
  await sendToField('topClick');
  // Android keeps the selection when the text changes.
  expect(selected).toEqual(isAndroid ? [] : ['50']);
});

test('a formatted amount has the whole line, since phones measure the text that it replaces', async () => {
  await open({ type: 'PRICE', appendString: '€' });
  await sendToField('topFocus');
  await type('1000');
  await sendToField('topBlur');
  expect(findField().props.text).toBe('1.000,00 €');
  expect(frameOf(findField()).width).toBe(frameOf(parentOf(findField())!).width);
});

onIphones('the keys of a number pad return in a view that had several lines before', async () => {
  const props = [];
  for (const multiline of [true, false]) {
    await open({ type: 'MOBILE', multiline });
    props.push(findField().props);
  }
  // React Native replaces the field in such a view, but sets only what has changed.
  const [before, after] = props;
  expect(before.returnKeyType).toBe('default');
  expect(after.returnKeyType).toBe('done');
  expect(after.inputAccessoryViewButtonLabel).not.toBe(before.inputAccessoryViewButtonLabel);
});
