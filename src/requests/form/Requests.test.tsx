import { act, fireEvent, screen } from '@testing-library/react';
import { navigateTo } from '@/core/navigation/navigator';
import { closesUnsavedForm } from '@/core/navigation/unsavedForms';
import { Screens } from '@/core/navigation/screens';
import { advanceTimers } from '@/core/workers/testing';
import { SentRequest } from '../sending/SentRequest';
import { renderForms, press } from '../testing';
import { Requests } from './Requests';

jest.useFakeTimers();

test.each([
  ['rejected', false],
  ['accepted', true],
])('once its request was %s, a form can close without a confirmation: %s', async (_, Success) => {
  renderForms({
    customer: { Nome: 'Anna', CodiceAgenzia: '120' },
    screens: { Requests, SentRequest },
    responses: { InvioModuloRichiesta: { data: { Success } } },
    slices: {},
    watchers: [],
  });
  act(() => navigateTo(Screens.requests, { type: 'other_request', title: '' }));
  await act(advanceTimers);
  fireEvent.change(screen.getAllByRole('textbox').at(-1)!, { target: { value: 'Una copia' } });
  expect(closesUnsavedForm(Screens.home)).toBe(true);
  await press('Invia richiesta');
  expect(closesUnsavedForm(Screens.home)).toBe(!Success);
});
