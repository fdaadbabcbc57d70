import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { mockDevice } from '@/platform/testing';
import { CustomInput, InputType } from './CustomInput';

const field = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (value: string) => fireEvent.change(field(), { target: { value } });

/** Like every form, stores the reported text and passes it back as `value`. */
const Form = ({ reported }: { reported: string[] }) => {
  const [name, setName] = useState<string>();
  const store = (_: string, value: string) => {
    reported.push(value);
    setName(value);
  };
  return (
    <>
      <CustomInput id="name" onChangeText={store} value={name} />
      <button onClick={() => setName('Anna')}>fill</button>
      <button onClick={() => setName(undefined)}>empty</button>
    </>
  );
};

test('the text is reported trimmed, the space in "Mario Rossi" stays, and a new value replaces the text', () => {
  const reported: string[] = [];
  render(<Form reported={reported} />);
  for (const text of ['Mario', 'Mario ', 'Mario R']) {
    type(text);
    expect(field().value).toBe(text);
  }
  expect(reported).toEqual(['Mario', 'Mario', 'Mario R']);

  fireEvent.click(screen.getByText('fill'));
  expect(field().value).toBe('Anna');
  fireEvent.click(screen.getByText('empty'));
  expect(field().value).toBe('');
});

test('a field without a value keeps its own text', () => {
  const { rerender } = render(<CustomInput title="Note" trimDisabled />);
  type('a casa ');
  rerender(<CustomInput title="Note e dettagli" trimDisabled />);
  expect(field().value).toBe('a casa ');
});

const { EMAIL, FISCAL_CODE_OR_VAR, NULLISH_PRICE, PRICE, TEXT, TEXT_NOT_EMPTY, VEHICLE_PLATE } = InputType;

test.each<[InputType, string, boolean | undefined]>([
  [TEXT, 'x', true],
  [TEXT_NOT_EMPTY, ' ', false],
  [EMAIL, '', undefined],
  [EMAIL, 'mario@', false],
  [EMAIL, 'mario@example.it ', true],
  [VEHICLE_PLATE, 'AB123CD', true],
  [VEHICLE_PLATE, 'AB123C', false],
  [FISCAL_CODE_OR_VAR, '12345678901', true],
  [PRICE, '0', false],
  [NULLISH_PRICE, '0', true],
])('a field of type %s with "%s" reports %s on blur', (inputType, text, verdict) => {
  const report = jest.fn();
  render(
    <CustomInput errorMessage="Non valido" id="id" onErrorText={report} type={inputType} value={text} />,
  );
  fireEvent.focus(field());
  fireEvent.blur(field());
  expect(report.mock.calls).toEqual(verdict === undefined ? [] : [['id', verdict]]);
  expect(Boolean(screen.queryByText('Non valido'))).toBe(verdict === false);

  fireEvent.focus(field());
  expect(screen.queryByText('Non valido')).toBeNull();
});

test.each<[InputType, string, string]>([
  [VEHICLE_PLATE, 'AB 123 CD', 'AB123CD'],
  [TEXT, 'Via Roma 1', 'Via Rom'],
])('in a field of type %s, a pasted "%s" becomes "%s"', (inputType, pasted, kept) => {
  const onChange = jest.fn();
  render(<CustomInput maxLength={7} nativeOnChangeText={onChange} type={inputType} />);
  // Like a phone, which cuts a text before the app gets it.
  type(field().maxLength > 0 ? pasted.slice(0, field().maxLength) : pasted);
  expect(onChange).toHaveBeenCalledWith(kept);
  fireEvent.blur(field());
  expect(field().value).toBe(kept);
});

test('the error of an amount disappears when the parent replaces it', () => {
  const { rerender } = render(<CustomInput type={PRICE} value="12.3" />);
  fireEvent.focus(field());
  fireEvent.blur(field());
  expect(field().getAttribute('aria-invalid')).toBe('true');
  rerender(<CustomInput type={PRICE} value="12.30" />);
  expect(field().getAttribute('aria-invalid')).not.toBe('true');
});

test('a disabled field is not validated on blur', () => {
  const report = jest.fn();
  render(<CustomInput disabled onErrorText={report} type={PRICE} value="0" />);
  fireEvent.focus(field());
  fireEvent.blur(field());
  expect(report).not.toHaveBeenCalled();
});

test('an amount typed with a comma is reported with a point and shown in euros', () => {
  const [onChange, report] = [jest.fn(), jest.fn()];
  render(<CustomInput appendString="€" nativeOnChangeText={onChange} onErrorText={report} type={PRICE} />);
  fireEvent.focus(field());
  type('1234,50');
  expect(onChange).toHaveBeenLastCalledWith('1234.50');
  expect(field().value).toBe('1234,50');
  expect(screen.getByText('€')).toBeTruthy();
  fireEvent.blur(field());
  expect(report).toHaveBeenLastCalledWith(undefined, true);
  expect(field().value).toBe('1.234,50 €');
  expect(screen.queryByText('€')).toBeNull();
});

test('a typed password can be shown', () => {
  render(<CustomInput title="Password" type={InputType.PASSWORD} />);
  const password = screen.getByLabelText<HTMLInputElement>('Password');
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.change(password, { target: { value: 'segreta' } });
  expect(password.type).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'mostra password' }));
  expect(password.type).not.toBe('password');
  expect(screen.getByRole('button', { name: 'nascondi password' })).toBeTruthy();
});

test('phones with a faulty e-mail keyboard get the default one, and no caret', () => {
  mockDevice({ os: 'android', brand: 'Xiaomi', osVersion: '29' });
  render(<CustomInput type={EMAIL} />);
  expect(field().type).toBe('text');
  expect(getComputedStyle(field()).caretColor).toBe('transparent');
});

test('a tap selects the text of a field, except in a field of several lines', () => {
  jest.useFakeTimers();
  const getSelected = (multiline: boolean) => {
    const { unmount } = render(<CustomInput multiline={multiline} value="Mario" />);
    act(() => {
      field().focus();
      jest.runAllTimers();
    });
    const { value, selectionStart, selectionEnd } = field();
    unmount();
    return value.slice(selectionStart!, selectionEnd!);
  };
  expect([false, true].map(getSelected)).toEqual(['Mario', '']);
});
