import { act, fireEvent, screen } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import { closesForm } from '@/core/navigation/openForms';
import { Screens } from '@/core/navigation/screens';
import { settle } from '@/core/workers/testing';
import { SentRequest } from '../sending/SentRequest';
import { openForms, press } from '../testing';
import { Requests } from './Requests';

jest.useFakeTimers();

test.each([
  ['refused', false],
  ['accepted', true],
])('once its request was %s, a form can go without a question: %s', async (_, Success) => {
  openForms({
    customer: { Nome: 'Anna', CodiceAgenzia: '120' },
    screens: { Requests, SentRequest },
    answers: { InvioModuloRichiesta: { data: { Success } } },
    slices: {},
    watchers: [],
  });
  act(() => navigateTo(Screens.requests, { type: 'other_request', title: '' }));
  await act(settle);
  fireEvent.change(screen.getAllByRole('textbox').at(-1)!, { target: { value: 'Una copia' } });
  expect(closesForm(Screens.home)).toBe(true);
  await press('Invia richiesta');
  expect(closesForm(Screens.home)).toBe(!Success);
});
